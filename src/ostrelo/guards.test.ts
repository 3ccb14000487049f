/*
 * Opens links against a test backend and checks which page ends up on top once the guards have
 * decided. Some links are tried twice, before and after their condition is met, and others go
 * straight to their outcome. Each test starts from home with a newly connected backend.
 */
import { beforeEach, expect, test } from 'vitest';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { inAppChatSdk } from '#/sdk/in_app_chat_sdk';
import { storageSdk } from '#/sdk/storage_sdk';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { connectBackend, type TestBackend } from '#test/backend';
import { appRouter, openLink } from './app_router';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await openLink('/');
});
/**
 * Reads the innermost router, since a page may lie within a tab or a flow. The alert that tells of
 * a refusal has an empty name, which is why some rows expect ''.
 */
const pageInView = () => appRouter().innermost.top!.page.name;

const region = { type: 'REGION', header: { label: 'Bretagne' }, body: {} };
const conditions: Record<string, () => unknown> = {
  'is signed in': () => backend.signIn('paul@example.fr'),
  'may pay as they go': () =>
    featureToggleSdk().setFeatureToggleStatuses([
      new FeatureToggleStatus({ name: 'payg.ALL_FEATURES', status: 'ENABLED' }),
    ]),
  'finds the page in the catalog': () =>
    backend.answer('/api/v1/catalog', { rootNode: '/', searchSuggestions: [], nodes: { '/regions/bretagne': region } }),
  'has written to an agent': () => {
    // The token must not be empty: the guard ignores a conversation without one and would open the
    // list.
    backend.answer('/api/v1/chatinapp/initConversation', { clientId: 'c', conversationToken: 'secret', messages: [] });
    return inAppChatSdk().initNewConversation();
  },
};

// The last column is where the link ends while the condition is unmet, the third where it ends
// afterwards.
test.each([
  ['/low-price-alert', 'is signed in', 'LowPriceAlertHomeScreenRoute', 'AccountScreenRoute'],
  ['/trips/payg', 'may pay as they go', 'PaygHomeScreenRoute', ''],
  ['/catalogue/regions/bretagne', 'finds the page in the catalog', 'CatalogPageScreenRoute', 'CatalogHomeScreenRoute'],
  ['/messaging', 'has written to an agent', 'InAppChatScreenRoute', 'InAppChatListScreenRoute'],
])('%s opens its page for a passenger who %s', async (link, condition, page, otherwise) => {
  await openLink(link);
  expect(pageInView()).toBe(otherwise);

  await conditions[condition]!();
  await openLink(link);
  expect(pageInView()).toBe(page);
});

// Polling is needed for openIdfm=TRUE: its guard lets the trips open without waiting for the
// ticketing, so the alert comes later.
test.each([
  ['/itinerary/line_detail?number=6607', 'HomeScreenRoute'],
  ['/itinerary/line_detail?number=6607&date=2026-03-01', 'VehicleDetailsScreenRoute'],
  ['/account/activation?result=ALREADY_EXIST', 'AccountScreenRoute'],
  ['/account/activation?result=EXPIRED', 'AccountActivationScreenRoute'],
  ['/trips?openIdfm=no', 'TripsAndTicketsScreenRoute'],
  ['/trips?openIdfm=TRUE', ''],
  ['//elsewhere.example/trips', 'HomeScreenRoute'],
  ['https://elsewhere.example/trips', 'HomeScreenRoute'],
  ['javascript:alert(1)', 'HomeScreenRoute'],
])('the link %s ends on "%s"', async (link, page) => {
  await openLink(link);
  await expect.poll(pageInView).toBe(page);
});

test('a link that is refused when the app starts leaves home below the reason', async () => {
  connectBackend();
  await openLink('/trips/payg');
  const { innermost } = appRouter();
  expect(innermost.entries.map(({ page }) => page.name)).toEqual(['HomeScreenRoute', '']);
});

// Of two values for the same parameter, the last is kept.
test('a link tells where the passenger has found it', async () => {
  await openLink('/fr-fr/app/account?wiz_source=news&wiz_source=mail');
  await expect.poll(() => storageSdk().attributionSource.get()).toBe('mail');
});
