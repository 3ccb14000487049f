import { type Preference, preferences } from '#/platform/preferences';
import { service } from '#/platform/service';
import { parseList, writeList } from '#/sdk/stored_list';
import { serialize } from '#/sdk_model/model';
import { LocalBatchInboxNotificationContent } from '#/sdk_model/tracking/local_batch_inbox_notification_content';

type Notifications = readonly LocalBatchInboxNotificationContent[];

const key = 'store.local.batch.notifications';

/** The device's copy of the push inbox. Only here are notifications marked and deleted. */
export class LocalBatchNotificationsStorage {
  getAllNotifications = (): Notifications => read(preferences().get(key));

  /** Those that are stored already stay as they are. */
  storeNewNotifications = (notifications: Notifications): Promise<Notifications> =>
    this.#change((stored) => {
      const known = new Set(stored.map(({ id }) => id));
      return [...notifications.filter(({ id }) => !known.has(id)), ...stored];
    });

  markNotificationAsRead = (id: string): Promise<Notifications> =>
    this.#change((stored) => stored.map((each) => (each.id === id ? each.rebuild({ isUnread: false }) : each)));
  markAllNotificationsAsRead = (): Promise<Notifications> =>
    this.#change((stored) => stored.map((each) => each.rebuild({ isUnread: false })));
  /** Given notifications take the place of the stored ones. */
  markAllNotificationsAsSeen = (notifications?: Notifications): Promise<Notifications> =>
    this.#change((stored) => (notifications ?? stored).map((each) => each.rebuild({ isSeen: true })));
  markNotificationAsDeleted = (id: string): Promise<Notifications> =>
    this.#change((stored) => stored.filter((each) => each.id !== id));

  async #change(change: (stored: Notifications) => Notifications): Promise<Notifications> {
    await preferences().update([key], (json) => ({ [key]: writeList(change(read(json)).map(serialize)) }));
    return this.getAllNotifications();
  }
}

export const localBatchNotificationsStorage = service(() => new LocalBatchNotificationsStorage());

/** One that can't be read doesn't hide the others. The inbox delivers it again. */
const read = (json?: Preference): Notifications =>
  parseList(json).flatMap((stored) => {
    try {
      return [LocalBatchInboxNotificationContent.read(stored)];
    } catch {
      return [];
    }
  });
