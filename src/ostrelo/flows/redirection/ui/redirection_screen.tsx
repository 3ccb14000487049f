/*
 * Shows a loader while the backend is asked where the link's query leads, then hands the answer to
 * `redirectionPilot`, or goes home if there is none. Afterwards it takes its own entry out of the
 * router.
 */
import { useEffect, useEffectEvent } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import { useRouter } from '#/platform/router/view';
import { redirectionControllerApi } from '#/sdk/api/redirection_controller_api';
import { redirectionPilot } from '../redirection_pilot';

/** Asks the backend where a link leads, and goes there. */
export default function RedirectionScreen({ query }: { query: Readonly<Record<string, string>> }) {
  const router = useRouter();

  // An effect event sees the current query and router without being a dependency, so the effect
  // below runs on mounting and not on each render.
  const redirect = useEffectEvent(async (signal: AbortSignal) => {
    // Remembered before the first wait, since by the end another page may be on top.
    const self = router.top;
    const { response } = await redirectionControllerApi.genericRedirect(query);
    if (signal.aborted) return; // the passenger has gone back
    if (response) await redirectionPilot.redirect(router, response.redirection);
    else await mainScreenPilot.showHomePage(router);
    // Nobody wants to come back to this page.
    if (router.top !== self) router.show(router.entries.filter((entry) => entry !== self));
  });
  useEffect(() => {
    const closing = new AbortController();
    void redirect(closing.signal);
    return () => closing.abort();
  }, []);

  return (
    <Page title={i18n('redirectPageTitle')}>
      <ContentLoader loading />
    </Page>
  );
}
