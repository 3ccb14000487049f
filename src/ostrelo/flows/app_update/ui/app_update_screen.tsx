/*
 * Turns the backend's message into a gate that offers the update and, if the phone holds tickets,
 * a way to them.
 */
import { i18n } from '#/i18n';
import { redirectToStore } from '#/ostrelo/core/app_stores';
import { useRouter } from '#/platform/router/view';
import type { Description } from '#/sdk_model/common/messages';
import { appUpdatePilot } from '../app_update_pilot';
import { Gate } from './gate';

type Props = { description: Description | undefined; hasOfflineTickets: boolean };

/**
 * Without a description the title falls back to the app's own text and the details stay empty.
 * Spreading false adds nothing, so the tickets choice then doesn't exist.
 */
export default function AppUpdateScreen({ description, hasOfflineTickets }: Props) {
  const router = useRouter();
  return (
    <Gate
      message={description?.title ?? i18n('notCompatibleAppVersion')}
      details={description?.subTitle}
      choices={{ update: i18n('updateAppButton'), ...(hasOfflineTickets && { tickets: i18n('myTickets') }) }}
      onChoose={(answer) => void (answer === 'update' ? redirectToStore() : appUpdatePilot.showOfflineTickets(router))}
    />
  );
}
