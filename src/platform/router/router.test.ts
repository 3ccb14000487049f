import { beforeEach, expect, test } from 'vitest';
import { flow, page, sheet, step } from './page';
import { createRouter, type Router, type Tabs } from './router';

const screen = async () => ({ default: () => null });
let isAllowed = true;

const Main = flow('/', undefined, { tabs: true });
const HomeTab = flow('');
const Home = page('', screen);
const Trips = page('trips', screen);
const Choice = sheet<void, string>('choice');
const Ask = step<void>('', screen);
const AccountTab = flow('account');
const Account = page('', screen);
const Private = page('private', screen, { guard: () => isAllowed });
const Offer = page('/offer/:id', screen);
const pages = { Main, HomeTab, Home, Trips, Choice, Ask, AccountTab, Account, Private, Offer };

let router: Router;
beforeEach(async () => {
  isAllowed = true;
  const tree = [[Main, [HomeTab, Home, Trips, [Choice, Ask]], [AccountTab, Account, Private]], Offer] as const;
  router = createRouter(tree, pages);
  await router.open('/');
});
const inView = () => router.innermost.top!.page.name;

test('back closes pages, then undoes the changes of tab, then leaves the app', async () => {
  await router.open('/account/private');
  const seen = [];
  while (await router.back()) seen.push(inView());
  expect(seen).toEqual(['Account', 'Home']);
});

test('a flow gives its answer to whoever pushed it, and none when it is closed without one', async () => {
  for (const answer of ['Lyon', undefined]) {
    const given = router.innermost.push(Choice(Ask()));
    await expect.poll(inView).toBe('Ask');
    const opened = router.innermost.owner!;
    (opened.host as Router).close(opened, answer);
    expect(await given).toBe(answer);
    expect(inView()).toBe('Home');
  }
});

test('when a guard refuses a page, nothing of the link is opened', async () => {
  isAllowed = false;
  expect(await router.open('/account/private')).toBe(false);
  expect(inView()).toBe('Home');
  expect(router.steps).toBe(0);
});

test('a tab is shown at its first page, unless a page there keeps the passenger', async () => {
  await router.open('/account/private');
  const tabs = router.top!.inner as Tabs;
  const { questions } = router.innermost.top!;
  const stay = () => true;
  questions.add(stay);
  for (const page of ['Private', 'Account']) {
    await tabs.select(0);
    expect(inView()).toBe('Home');
    await tabs.select(1);
    expect(inView()).toBe(page);
    questions.delete(stay);
  }
});

test('a second tap while a page is on its way opens nothing', async () => {
  const taps = [router.push(Offer({ id: '1' })), router.push(Offer({ id: '2' }))];
  expect(await taps[1]).toBe(undefined);
  await expect.poll(() => router.entries.map(({ route }) => route.text)).toEqual(['/', '/offer/1']);
});

test('an address leads back to where it was read', async () => {
  await router.open('/account/private');
  expect(router.address).toBe('/account/private');
  void router.push(Offer({ id: 'a b' }));
  await expect.poll(() => router.address).toBe('/offer/a%20b');
});
