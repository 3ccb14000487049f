import { beforeEach, expect, test, vi } from 'vitest';
import { credentials } from '#/platform/credentials';
import { preferences } from '#/platform/preferences';
import { ChatInAppConversation } from '#/sdk_model/home/chat_in_app_conversation';
import { ChatInAppMessage } from '#/sdk_model/home/chat_in_app_message';
import { Location } from '#/sdk_model/tracking/location_tracking';
import { connectBackend, type TestBackend } from '#test/backend';
import { collectedLocations } from './collected_locations';
import { featureToggleSdk } from './feature_toggle_sdk';
import { localAccountStore } from './local_account_store';
import { localInAppChatStorage } from './local_in_app_chat_storage';

let backend: TestBackend;
beforeEach(() => void (backend = connectBackend()));

const status = (entries: Record<string, string>) => ({
  status: Object.entries(entries).map(([name, status]) => ({ name, status })),
});

test('toggles hold until the backend tells other ones, also when the app starts without it', async () => {
  backend.answer('/api/v1/features?withCache=true', status({ SENTRY: 'ENABLED', GOOGLE_ADS_MOBILE: 'IOS' }));
  await featureToggleSdk().loadFeatureToggleStatuses();
  expect(preferences().get('store.features_GOOGLE_ADS_MOBILE')).toBe('{"$":"String","":"IOS"}');

  backend.restartApp();
  backend.answer('/api/v1/features?withCache=true', {}, 500);
  await featureToggleSdk().loadFeatureToggleStatuses();
  expect([...featureToggleSdk().state]).toEqual([
    ['SENTRY', 'ENABLED'],
    ['GOOGLE_ADS_MOBILE', 'IOS'],
  ]);

  backend.answer('/api/v1/features?withCache=true', status({ SENTRY: 'DISABLED' }));
  const heard = vi.fn();
  featureToggleSdk().listen(heard);
  await featureToggleSdk().loadFeatureToggleStatuses();
  expect(heard).toHaveBeenCalledOnce();
  expect(featureToggleSdk().isEnabled('SENTRY')).toBe(false);
  expect(featureToggleSdk().state.get('GOOGLE_ADS_MOBILE')).toBe('IOS');

  backend.answer('/api/v1/features?withCache=true', status({}));
  await featureToggleSdk().loadFeatureToggleStatuses();
  expect(preferences().keys('store.features')).toEqual([]);
});

test.each(['{"$":"St', 'null', '{"$":"int","":3}', '{"$":"Link","title":"a","url":"b"}'])(
  'a stored value such as %s reads as absent',
  async (json) => {
    const { profilePicture } = localAccountStore();
    await profilePicture.save('abc');
    expect(profilePicture.get()).toBe('abc');
    await preferences().set({ 'store.account.picture_store.account.picture': json });
    expect(profilePicture.get()).toBe(undefined);
  },
);

test('a conversation is sealed, and takes in two messages at once', async () => {
  const store = localInAppChatStorage();
  const conversation = { conversationId: '7', conversationToken: 'secret', isAnonymous: true, messages: [] };
  await store.addConversation(new ChatInAppConversation(conversation));
  const add = (content: string) =>
    store.updateConversation('7', (known) =>
      known.rebuild(({ messages }) => void messages.push(ChatInAppMessage.pending(content, now))),
    );
  const now = Temporal.Now.zonedDateTimeISO();
  expect(await Promise.all([add('Bonjour'), add('Allô ?')])).toEqual([true, true]);
  expect(await store.updateConversation('8', (known) => known)).toBe(false);

  const [kept, ...others] = await store.getCurrentConversations('unknown');
  expect(others).toEqual([]);
  expect(kept?.messages.map(({ userMessage }) => userMessage?.content.text?.content)).toEqual(['Bonjour', 'Allô ?']);
  expect(preferences().keys()).toEqual([]);
  expect(await credentials().names()).toEqual(['in-app-chat_7']);
});

test('positions wait until they are sent, and one that can not be read hides no other', async () => {
  const at = (latitude: number) =>
    new Location({
      accuracy: 1,
      altitude: 0,
      heading: 0,
      latitude,
      longitude: 2,
      speed: 0,
      speedAccuracy: 0,
      timestamp: Temporal.ZonedDateTime.from('2027-01-01T00:00[UTC]'),
      type: 'ANDROID',
    });
  const positions = collectedLocations();
  await Promise.all([positions.add([at(1), at(2)]), positions.add([at(1), at(3)])]);
  await preferences().set({ 'collected-locations': ['{', ...(preferences().get('collected-locations') as string[])] });
  expect(positions.getAll().map(({ latitude }) => latitude)).toEqual([1, 2, 3]);
  await positions.delete([at(1)]);
  expect(positions.getAll().map(({ latitude }) => latitude)).toEqual([2, 3]);
});
