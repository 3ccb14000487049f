/*
 * Asks for the passenger's consent and closes with the answer: the ids of all vendors, an empty
 * list, or what was chosen on the preferences page. The answer goes back to the caller that pushed
 * this page and awaits it.
 */
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useClose, useRouter } from '#/platform/router/view';
import { ConsentNotice as Self, ConsentPreferences } from './consent_pages';
import { vendors } from './vendors';

/** Refusing takes no more than agreeing. */
export default function ConsentNotice() {
  const router = useRouter();
  const close = useClose(Self);

  async function choose() {
    const answer = await router.push(ConsentPreferences({ consentedVendors: [] }));
    // Leaving the preferences without saving gives undefined, and the notice stays open. An empty
    // list is truthy, so saving with everything off closes it as a refusal.
    if (answer) close(answer);
  }

  return (
    <Page
      title={i18n('consentNotice_title')}
      footer={
        <ButtonsGroup expand>
          <Button action={() => close(Object.values(vendors))}>{i18n('consentNotice_acceptAll')}</Button>
          <Button action={() => close([])}>{i18n('consentNotice_refuseAll')}</Button>
          <Button kind="secondary" action={() => void choose()}>
            {i18n('choose')}
          </Button>
        </ButtonsGroup>
      }
    >
      <p>{i18n('consentNotice_explanation')}</p>
    </Page>
  );
}
