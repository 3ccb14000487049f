/*
 * Two stories are checked here: a notification inbox that keeps its entries as JSON in the
 * preferences, and the choice of an asset prefix for a locale. The inbox steps build on one
 * another, so their order matters; fresh preferences before each test keep entries from leaking
 * between them.
 */
import { beforeEach, expect, test } from 'vitest';
import { Preferences, preferences } from '#/platform/preferences';
import { LocalBatchInboxNotificationContent } from '#/sdk_model/tracking/local_batch_inbox_notification_content';
import { toAssetPrefix } from './asset_prefix';
import { localBatchNotificationsStorage } from './local_batch_notifications_storage';

beforeEach(() => preferences.use(new Preferences()));

const notification = (id: string, body = id) =>
  new LocalBatchInboxNotificationContent({
    id,
    body,
    isUnread: true,
    date: Temporal.Now.zonedDateTimeISO(),
    source: 'CAMPAIGN',
    payload: new Map([['category', 'TIPS']]),
  });

test('the inbox brings new notifications to the top and leaves the marks of the others', async () => {
  const inbox = localBatchNotificationsStorage();
  await inbox.storeNewNotifications([notification('a'), notification('b')]);
  await inbox.markNotificationAsRead('a');
  await inbox.markAllNotificationsAsSeen();
  // 'a' comes back with another body, yet its stored entry wins: old body, read and seen. 'c'
  // arrives after the marking, hence its undefined `isSeen`.
  const all = await inbox.storeNewNotifications([notification('c'), notification('a', 'changed')]);
  expect(all.map(({ body, isUnread, isSeen }) => [body, isUnread, isSeen])).toEqual([
    ['c', true, undefined],
    ['a', false, true],
    ['b', true, true],
  ]);

  const json = String(preferences().get('store.local.batch.notifications'));
  // A string pattern replaces just the first match, which belongs to 'c' at the top. An entry with
  // this unknown source is dropped on reading, and the rest survive.
  await preferences().set({ 'store.local.batch.notifications': json.replace('"CAMPAIGN"', '"OTHER"') });
  expect((await inbox.markNotificationAsDeleted('b')).map(({ id }) => id)).toEqual(['a']);
});

// Language alone can decide (fr-BE), and an unlisted one such as Portuguese falls back to enUS.
// With the script spelled out, Taiwan gets zhHK instead of zhTW.
test.each([
  ['fr-BE', 'frFR'],
  ['de-AT', 'de'],
  ['en-GB', 'enGB'],
  ['pt-BR', 'enUS'],
  ['zh-TW', 'zhTW'],
  ['zh-Hant-TW', 'zhHK'],
])('the wallet buttons for %s are those of %s', (tag, prefix) => {
  expect(toAssetPrefix(new Intl.Locale(tag))).toBe(prefix);
});
