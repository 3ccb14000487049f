import { Alert } from '#/design_system/widgets/components/alert';
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { redirectToStore } from '#/ostrelo/core/app_stores';
import type { Router } from '#/platform/router/router';
import { SdkError } from '#/sdk/sdk_error';
import type { OutputErrorMessage } from '#/sdk_model/common/messages';
import { withoutPersonalData } from './error_report';

/** Where the button leads; the backend decides which of them fits. */
interface Reactions {
  /** The passenger can go on where they are. */
  readonly onRecoverablePressed?: (() => unknown) | undefined;
  readonly onUnrecoverablePressed?: (() => unknown) | undefined;
  /** To a page, or in a direction such as BACK, that the backend names. */
  readonly onUnrecoverableWithPathPressed?:
    | ((path: string | undefined, type: OutputErrorMessage['simpleRedirectionType']) => unknown)
    | undefined;
}

/** Tells in an alert what went wrong, and completes once the passenger has left it and its button has done its work. */
export async function handleDefaultSdkError(
  router: Router,
  error: SdkError,
  { buttonTitle, ...reactions }: Reactions & { buttonTitle?: string } = {},
): Promise<void> {
  const { title, button, ...shown } = describe(error);
  track(error, title);
  const links = (error.output?.description.links ?? []).map(
    (link) => [link.title, () => void tryLaunchUrl(link.url, router)] as const,
  );
  const choices = { proceed: buttonTitle ?? button };
  await router.push(Alert({ message: title, ...shown, links: Object.fromEntries(links), choices }));
  await react(router, error, reactions);
}

/** Tells it in passing, for what the passenger can do without. */
export function handleDefaultSdkErrorWithSnackbar(error: SdkError): void {
  const { title } = describe(error);
  track(error, title);
  showSnackbar({ text: title, tone: 'alert' });
}

/** What the backend says of an error that stands in a page; the details of a fault on this side are for developers. */
export const maybeFrontErrorTitle = (error: unknown): string | undefined =>
  error instanceof SdkError && error.type !== 'technicalError' && error.output?.details?.trim()
    ? error.output.details
    : undefined;
export const toFrontErrorTitle = (error: unknown): string => maybeFrontErrorTitle(error) ?? i18n('genericError');

function describe({ type, output }: SdkError) {
  const { title, subTitle, ctaLabel, assetId } = output?.description ?? {};
  switch (type) {
    case 'noLongerSupportedAppVersion':
      return { title: title ?? i18n('notCompatibleAppVersion'), button: ctaLabel ?? i18n('updateAppButton') };
    case 'functionalError':
      return {
        title: title ?? i18n('genericError'),
        button: ctaLabel ?? i18n('proceed'),
        details: subTitle,
        illustration: assetId,
      };
    case 'connectivityError':
    case 'disconnectedError':
      return { title: i18n(type), button: i18n('proceed') };
    default:
      return {
        title: title || i18n('genericErrorTitle'),
        button: i18n('proceed'),
        details: subTitle ?? i18n('genericErrorSubtitle'),
        illustration: assetId ?? 'system_error',
      };
  }
}

function react(router: Router, { type, output }: SdkError, reactions: Reactions): unknown {
  const { onRecoverablePressed, onUnrecoverablePressed, onUnrecoverableWithPathPressed } = reactions;
  if (type === 'noLongerSupportedAppVersion') return redirectToStore();
  if (type === 'waitingRoom' || type === 'serviceUnavailable') {
    router.popToFirst();
    return router.open('/');
  }
  if (output?.behaviour === 'RECOVERABLE' && onRecoverablePressed) return onRecoverablePressed();
  if (onUnrecoverablePressed) return onUnrecoverablePressed();
  return output && onUnrecoverableWithPathPressed?.(output.unrecoverablePath, output.simpleRedirectionType);
}

function track({ type, output }: SdkError, message: string): void {
  const { title, behaviour, details, description } = output ?? {};
  const params = {
    title,
    type: output?.type,
    behaviour,
    details: details && withoutPersonalData(details),
    description_message: description?.title,
    description_assetId: description?.assetId,
    links: description?.links?.map((link) => link.title).join(),
  };
  const tracked = { message, params, source: 'SDK', type, ...(output && { subtype: output.type }) };
  // A screen doesn't bring the analytics along for an error that it may never show.
  import('#/ostrelo/core/analytics/tracking_service').then(
    ({ trackingService }) => trackingService().trackError(tracked),
    () => {},
  );
}
