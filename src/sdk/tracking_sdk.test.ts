import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MetadataContent } from '#/sdk_model/common/metadata';
import { connectBackend, type TestBackend } from '#test/backend';
import { mobileVersionCheckControllerApi as versions } from './api/mobile_version_check_controller_api';
import { headersSdk } from './headers_sdk';
import { storageSdk } from './storage_sdk';
import { trackingSdk } from './tracking_sdk';

let backend: TestBackend;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-10T12:00:00Z') });
  backend = connectBackend();
});
afterEach(() => void vi.useRealTimers());

const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const headersOf = (index: number) => backend.requests.at(index)!.headers;

test('a request tells what the app, the device and the visit are, and nothing that is not known', async () => {
  await versions.getIncitement();
  const { 'x-bff-key': key, ...headers } = headersOf(0);
  expect(key).toBeDefined();
  expect(headers).toEqual({
    accept: 'application/json',
    'accept-language': 'fr-FR,fr;q=0.9',
    'content-type': 'application/json',
    'x-api-env': 'production',
    'x-app-version': '20230727.1.0-2023072701',
    'x-client-app-id': 'front-responsive',
    'x-client-channel': 'mobile',
    'x-device-brand': 'Apple',
    'x-device-class': 'smartphone',
    'x-device-os-version': 'unknown',
    'x-geolocation-activated': 'false',
    'x-market-locale': 'fr_FR',
    'x-visitor-type': '0',
  });
});

test('the ids that the backend gives come back with the next requests, also when it gave them with a refusal', async () => {
  backend.state.data.control.waitingRoom = true;
  expect((await versions.getIncitement()).error?.type).toBe('waitingRoom');
  await versions.getIncitement();
  const [ids, pass] = [headersOf(1), headersOf(1)['x-zavk-sas']];
  expect(ids).toMatchObject({
    'x-correlationid': expect.stringMatching(/.{36}/),
    'x-nav-session-id': expect.stringMatching(/.{36}/),
    'x-user-device-id': expect.stringMatching(/.{36}/),
    'x-visitor-id': expect.stringMatching(/.{36}/),
  });

  later(11);
  backend.restartApp();
  expect((await versions.getIncitement()).error).toBe(undefined);
  expect(headersOf(2)).toMatchObject({ 'x-visitor-id': ids['x-visitor-id'], 'x-zavk-sas': pass });
  later(60);
  await versions.getIncitement();
  expect(headersOf(3)).not.toHaveProperty('x-zavk-sas');
});

test('what a link says of its origin goes with the next page view and no later one, and clicks count for half an hour', async () => {
  const link = { wiz_source: 'mail', wiz_clid: 'a', postbackid: 'b', gclid: 'g', prex: 'p', q: 'Genève → Zürich\n' };
  trackingSdk().handleDeepLinkTracking(link);
  await trackingSdk().trackPage('Home');
  await trackingSdk().trackPage('Shop');
  expect(headersOf(0)).toMatchObject({
    'x-attribution-source': 'mail',
    'x-attribution-clid': 'b',
    'x-attribution-gclid': 'g',
    'x-attribution-prex': 'p',
    'x-nav-page-params': '?wiz_source=mail&wiz_clid=a&postbackid=b&gclid=g&prex=p&q=Genève %E2%86%92 Zürich%0A',
  });
  const { 'x-attribution-source': source, 'x-nav-page-params': params, ...clicks } = headersOf(1);
  expect([source, params]).toEqual([undefined, undefined]);
  expect(clicks).toMatchObject({ 'x-attribution-clid': 'b', 'x-attribution-gclid': 'g' });

  later(1799);
  expect(storageSdk().attributionClid.get()).toBe('b');
  later(2);
  expect(storageSdk().attributionClid.get()).toBe(undefined);
});

test.each([
  ['a link that says nothing', {}, undefined, undefined],
  ['a partner alone', { prex: 'p' }, undefined, undefined],
  ['a customer value', { wiz_crm: `${'aB3/'.repeat(15)}aB==` }, `${'aB3/'.repeat(15)}aB==`, expect.anything()],
  ['one that is too long', { wiz_crm: 'a'.repeat(65) }, undefined, expect.anything()],
  ['one that is no Base64', { wiz_crm: `${'a'.repeat(63)}-` }, undefined, expect.anything()],
])('%s forgets earlier clicks, and keeps only what is valid', (_, query, crm, params) => {
  void storageSdk().attributionGclid.set('old');
  trackingSdk().handleDeepLinkTracking(query as Record<string, string>);
  const { attributionGclid, attributionCrm, navigationPageParams } = storageSdk();
  expect([attributionGclid.get(), attributionCrm.get(), navigationPageParams.get()]).toEqual([undefined, crm, params]);
});

test('a page view takes along the clicks that waited for it, and where the passenger was before', async () => {
  const tracking = trackingSdk();
  tracking.deferClickEvent('search');
  tracking.deferClickEvent('search');
  tracking.deferPushEvents('offer', 'help');
  for (const page of ['Home', 'Shop', 'Shop']) await tracking.trackPage(page);
  expect(headersOf(0)).toMatchObject({ 'x-events-click': 'search', 'x-events-push': 'offer,help' });
  expect(headersOf(1)).not.toHaveProperty('x-events-click');
  expect(backend.requests.map(({ headers }) => headers['x-nav-previous-page'])).toEqual([undefined, 'Home', 'Home']);
});

test('a visitor counts as returning half an hour after the first start', () => {
  storageSdk().initFirstVisit();
  const types = [0, 1801, 0, 366 * 24 * 3600, 0, 0].map((seconds) => {
    later(seconds);
    return storageSdk().getUpdatedVisitorType();
  });
  expect(types).toEqual(['0', '0', '1', '1', '0', '1']);
});

test('what is kept with its end is a record that other versions can read', async () => {
  vi.setSystemTime(new Date('2028-02-29T09:00:00+01:00'));
  await storageSdk().visitorId.set('v');
  await storageSdk().emailStrong.set('hash');
  const { preferences } = await import('#/platform/preferences');
  expect(preferences().get('visitor-id')).toBe(
    '{"$":"VisitorIdData","expirationDate":"2029-02-28T23:00:00.000Z","visitorId":"v"}',
  );
  expect(preferences().get('email-strong')).toBe('{"expirationDate":"2029-02-28T23:00:00.000Z","emailHashed":"hash"}');
});

test('answers bring the hashes of the e-mail address and the page that they belong to', () => {
  const stringValues = new Map([
    ['user_emails_strong', ' s '],
    ['user_emails_hidden', '  '],
    ['page_name', 'Trips'],
  ]);
  trackingSdk().updateDatalayer(new MetadataContent({ stringValues }), { forcePreviousPage: true });
  expect([storageSdk().emailStrong.get(), storageSdk().emailHidden.get()]).toEqual(['s', undefined]);
  expect(headersSdk().previousPage).toBe('Trips');
});

test('an error is reported without what is not known of it', async () => {
  await trackingSdk().trackError({ message: 'Oups', params: { page: 'Home', trip: undefined, cart: '' } });
  const [{ path, body }] = backend.requests as [(typeof backend.requests)[0]];
  expect(path).toBe('/api/v1/t/errors/UNTYPED');
  expect(body).toMatchObject({ $: 'TrackedFrontError', message: 'Oups', params: { page: 'Home' } });
});

test('consent keeps its ids, and a new exemption gets one of its own', async () => {
  const analytics = 'c:omniture-adobe-analytics';
  const vendors = '/api/v1/t/vendors/s2s';
  const { visitorId, consentId, exemptId, consentVendors } = storageSdk();
  const update = async (...consented: string[]) => {
    await trackingSdk().updateConsentData(consented, 'text');
    return { consent: consentId.get(), exempt: exemptId.get(), vendors: consentVendors.get() };
  };
  await visitorId.set('visitor');
  backend.answer(vendors, { vendors: [analytics, 'c:mail'] });

  const refused = await update('c:mail', 'c:other');
  expect(refused).toEqual({ consent: expect.stringMatching(/^fba\w{32}$/), exempt: 'visitor', vendors: ['c:mail'] });
  expect(backend.requests.at(-1)).toMatchObject({
    path: '/api/v1/t/consentedVendors',
    headers: { 'x-con-v': 'c:mail', 'x-con-s': 'text', 'x-con-ex': 'visitor' },
  });
  expect(await update()).toEqual({ ...refused, vendors: [] });

  backend.answer(vendors, {}, 500);
  const agreed = await update(analytics, 'c:mail');
  expect(agreed).toEqual({ ...refused, vendors: [analytics, 'c:mail'] });
  const withdrawn = await update('c:mail');
  expect(withdrawn).toMatchObject({ consent: refused.consent, vendors: ['c:mail'] });
  expect(withdrawn.exempt).not.toBe('visitor');
});

test('a consent event goes back with the next consent, until the backend has taken it', async () => {
  const event = '/api/v1/t/update-consent';
  trackingSdk().updateDatalayer(new MetadataContent({ json: '{"a":1}' }));
  backend.answer(event, {}, 500);
  await trackingSdk().updateConsentData([], '');
  backend.answer(event, { ok: true });
  await trackingSdk().updateConsentData([], '');
  await trackingSdk().updateConsentData([], '');
  const sent = backend.requests.filter(({ path }) => path === event).map(({ body }) => body);
  expect(sent).toEqual(Array(2).fill({ $: 'TrackingUpdateConsentRequest', event: '{"a":1}' }));
});
