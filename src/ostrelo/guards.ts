/** What decides whether a page may be opened, for the features that aren't built yet. */
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { i18n } from '#/i18n';
import type { Router } from '#/platform/router/router';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { userSdk } from '#/sdk/user_sdk';
import * as pages from './pages';
import { mainScreen } from './shared/main_screen/main_screen_pilot';

type Query<K extends string> = { readonly [key in K]?: string };

export async function paygGuard(_: {}, router: Router): Promise<boolean> {
  if (featureToggleSdk().isEnabled('payg.ALL_FEATURES')) return true;
  await tellUnavailable(router, i18n('service_temporarily_unavailable'), i18n('close'));
  return false;
}

/** The trips are shown in any case, below the ticketing of the Paris region when a link asks for it. */
export function idfmGuard({ openIdfm = '' }: Query<'openIdfm'>, router: Router): boolean {
  if (/^true$/i.test(openIdfm)) void openTicketing(router);
  return true;
}
async function openTicketing(router: Router) {
  const { idfmSdk } = await import('#/bridges/idfm_sdk/idfm_sdk');
  const failed = () => tellUnavailable(router, i18n('idfmUnavailable'), i18n('proceedError'));
  await idfmSdk()
    .start(undefined, () => {})
    .catch(failed);
}

export async function lowPriceAlertGuard(_: {}, router: Router): Promise<boolean> {
  await userSdk().init();
  if (userSdk().isUserConnected) return true;
  await router.navigate(mainScreen.account());
  return false;
}

/** An account that has long been active needs no word about it. */
export async function accountActivationGuard({ result }: Query<'result'>, router: Router): Promise<boolean> {
  if (result !== 'ALREADY_EXIST') return true;
  await router.navigate(mainScreen.account());
  return false;
}

/** A link has to name the train. */
export function vehicleDetailsGuard({ number, date }: Query<'number' | 'date'>): boolean {
  return !!number && !!date;
}

/** Opens the conversation that the passenger is in, or else the list of them, in place of the page asked for. */
export async function chatGuard(_: {}, router: Router): Promise<boolean> {
  const [{ inAppChatSdk }] = await Promise.all([import('#/sdk/in_app_chat_sdk'), userSdk().init()]);
  const conversation = await inAppChatSdk().getRelevantConversation();
  const { conversationId } = conversation?.conversationToken ? conversation : {};
  const chat = conversationId ? [pages.InAppChatScreenRoute({ conversationId })] : [];
  await router.navigate(pages.InAppChatRoute(...chat));
  return false;
}

/** Lets in what the catalog holds. */
export function catalogGuard(section: string, { isModal = false } = {}) {
  return async ({ '*': rest = '*' }: Query<'*'>, router: Router): Promise<boolean> => {
    const { catalogSdk } = await import('#/sdk/catalog_sdk');
    const { response } = await catalogSdk().catalog();
    // the star itself stands for the whole section
    if (response?.nodes.has(rest === '*' ? `/${section}` : `/${section}/${rest}`)) return true;
    if (!isModal) await router.navigate(mainScreen.catalog());
    showSnackbar({ text: i18n('deeplink_not_valid_srLabel') });
    return false;
  };
}

async function tellUnavailable(router: Router, message: string, choice: string) {
  const { Alert } = await import('#/design_system/widgets/components/alert');
  // a link can be refused before anything is in view
  if (!router.top) await router.open('/');
  void router.push(Alert({ message, illustration: 'system_error', choices: { close: choice } }));
}
