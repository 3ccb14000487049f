import { appMonitoring } from '#/ostrelo/core/analytics/app_monitoring';
import { toErrorReport } from '#/ostrelo/core/errors/error_report';
import { service } from '#/platform/service';
import { type PushInbox, pushProvider } from './push_provider';

/** The messages that the push provider has sent to this phone, the newest ones fetched once. */
export const openInbox = (): Promise<PushInbox> => opened().inbox;

const opened = service(() => ({ inbox: fetchInbox() }));

async function fetchInbox(): Promise<PushInbox> {
  const { inbox } = pushProvider();
  try {
    await inbox.fetchNew();
  } catch (error) {
    const errormessage = toErrorReport(error).message;
    appMonitoring().reportEvent('BatchFrontError', 'Batch', { servicename: 'fetchNewNotifications', errormessage });
  }
  return inbox;
}
