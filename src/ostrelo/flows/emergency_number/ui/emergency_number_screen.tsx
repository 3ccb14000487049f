/*
 * Shows how to call or text the emergency number. Both addresses are built once from the
 * environment; after mounting, the screen asks the launcher whether the device can open each.
 * Until both answers are in, the buttons and the app section stay out while the plain texts are
 * already there. A way that can't be opened leaves its button without an action and adds a
 * warning.
 */
import { useEffect, useState } from 'react';
import { DownloadStoreButton } from '#/design_system/widgets/commerce/payment/download_store_button';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Page } from '#/design_system/widgets/navigation/page';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { appLauncher, findStore, openInStore } from '#/ostrelo/core/app_stores';
import css from './emergency_number_screen.module.css';

/**
 * Takes the spaces out, so a number written for reading becomes a plain address: 'tel' with '12
 * 34' gives 'tel:1234'.
 */
const addressOf = (scheme: 'tel' | 'sms', number: string) => `${scheme}:${number.replaceAll(' ', '')}`;
const call = addressOf('tel', import.meta.env.VITE_EMERGENCY_CALL);
const text = addressOf('sms', import.meta.env.VITE_EMERGENCY_TEXT);

/** How to reach those who help against a danger on the railway. */
export default function EmergencyNumberScreen() {
  // Undefined means not known yet, which differs from false: no way is called unavailable before
  // the launcher has answered.
  const [can, setCan] = useState<{ call: boolean; text: boolean }>();

  // The empty list ties this to mounting, so a new render neither tracks the page nor asks the
  // launcher again.
  useEffect(() => {
    trackingService().trackPage('NumeroUrgence');
    void Promise.all([appLauncher().canOpen(call), appLauncher().canOpen(text)]).then(([canCall, canText]) =>
      setCan({ call: canCall, text: canText }),
    );
  }, []);

  return (
    <Page title={i18n('emergencyNumber_title')}>
      <div className={css.page}>
        <p>{i18n('emergencyNumber_network')}</p>
        {can && (
          <>
            <ButtonsGroup expand>
              <Button action={can.call ? () => appLauncher().open(call) : undefined}>
                {i18n('emergencyNumber_call')}
              </Button>
              <Button kind="secondary" action={can.text ? () => appLauncher().open(text) : undefined}>
                {i18n('emergencyNumber_text')}
              </Button>
            </ButtonsGroup>
            {!(can.call && can.text) && <InfoMessage type="warning">{explain(can)}</InfoMessage>}
            <Separator kind="rule" />
          </>
        )}
        <p>{i18n('emergencyNumber_description')}</p>
        <p>{i18n('emergencyNumber_availabilities')}</p>
        <Separator kind="section" />
        <p>{i18n('emergencyNumber_tutorial')}</p>
        {can && (
          <section className={css.app}>
            <p>{i18n('emergencyNumber_freeAppDescription')}</p>
            <DownloadStoreButton store={findStore()} onPress={() => openInStore('alert')} />
          </section>
        )}
      </div>
    </Page>
  );
}

function explain(can: { call: boolean; text: boolean }): string {
  // The caller comes here only when at least one way is missing, so if texting works it is the
  // call that doesn't.
  if (can.text) return i18n('emergencyNumber_callUnavailable');
  return can.call ? i18n('emergencyNumber_textUnavailable') : i18n('emergencyNumber_callAndtextUnavailable');
}
