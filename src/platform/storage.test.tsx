import { afterEach, expect, test, vi } from 'vitest';
import { CookieWatch, parseSetCookie } from './cookies';
import { WebCredentials } from './credentials';
import { DeviceStore } from './device_store';
import { Preferences } from './preferences';
import { SqliteStore } from './sqlite_store';

const newName = () => crypto.randomUUID();
afterEach(() => void vi.restoreAllMocks());

/** Writes pairs of equal values as fast as it can, and says which ones are done. */
const writer = (name: string) => `<script type="module">
  import { DeviceStore } from '/src/platform/device_store.ts';
  const store = new DeviceStore('${name}');
  for (let round = 1; ; round++) {
    await store.update(['a', 'b'], () => ({ a: round, b: String(round).repeat(100_000) }));
    parent.postMessage(round, '*');
  }
</script>`;

test('a page that is killed while it writes leaves all of a change or nothing, and what was done is there', async () => {
  const name = newName();
  const page = document.createElement('iframe');
  page.srcdoc = writer(name);
  let done = 0;
  const enough = new Promise<void>((resolve) => {
    addEventListener('message', ({ source, data }) => {
      if (source === page.contentWindow) done = data;
      if (done > 20) resolve();
    });
  });
  document.body.append(page);
  await enough;
  page.remove();
  const store = new DeviceStore<number | string>(name);
  const [a, b] = [await store.get('a'), await store.get('b')];
  expect(a).toBeGreaterThanOrEqual(done);
  expect(b).toBe(String(a).repeat(100_000));
});

test('changes that two tabs make at once both count', async () => {
  const name = newName();
  const tabs = [new Preferences(name), new Preferences(name)];
  await Promise.all(tabs.map(({ opened }) => opened));
  const add = (tab: Preferences) => tab.update(['count'], (count = 0) => ({ count: Number(count) + 1 }));
  await Promise.all([...tabs, ...tabs, ...tabs].map(add));
  const next = new Preferences(name);
  await next.opened;
  expect(next.get('count')).toBe(6);
});

test('preferences can be read at once, outlive the page, and survive a lost connection', async () => {
  const name = newName();
  const opened = vi.spyOn(indexedDB, 'open');
  const first = new Preferences(name);
  expect(() => first.get('theme')).toThrow('opened');
  await first.opened;
  void first.set({ theme: 'dark', count: 3, seen: true, vendors: ['a', 'b'] });
  expect(first.get('theme')).toBe('dark');

  (opened.mock.results[0]!.value as IDBOpenDBRequest).result.close();
  expect(await first.remove(['seen'])).toBe(true);

  const second = new Preferences(name);
  await second.opened;
  expect(second.keys().map((key) => [key, second.get(key)])).toEqual([
    ['count', 3],
    ['theme', 'dark'],
    ['vendors', ['a', 'b']],
  ]);
});

test('where the browser keeps nothing, the app works as long as its page', async () => {
  vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new DOMException('', 'SecurityError');
  });
  const store = new Preferences(newName());
  await store.opened;
  expect(await store.set({ theme: 'dark' })).toBe(true);
  const secrets = new WebCredentials(newName());
  await secrets.set({ token: 'secret' });
  expect(await secrets.get('token')).toBe('secret');
});

test('secrets can be read by the app alone, and each under its own name', async () => {
  const name = newName();
  const tabs = [new WebCredentials(name), new WebCredentials(name)];
  await Promise.all(tabs.map((tab, index) => tab.set({ [`token${index}`]: `secret${index}` })));
  expect(await new WebCredentials(name).get('token0')).toBe('secret0');
  expect(await tabs[0]!.get('token1')).toBe('secret1');

  const raw = new DeviceStore<CryptoKey & { data: ArrayBuffer }>(name);
  const entries = new Map(await raw.entries());
  expect(new TextDecoder().decode(entries.get('token0')!.data)).not.toContain('secret');
  await expect(crypto.subtle.exportKey('raw', entries.get('')!)).rejects.toThrow('not extractable');
  await raw.update([], () => ({ token1: entries.get('token0') }));
  expect(await tabs[0]!.get('token1')).toBe(undefined);
});

test('kept answers outlive the page, and a second tab does without them', async () => {
  const entry = { key: 'fr /home', body: '{"a":1}', until: Date.now() + 60_000 };
  const first = await SqliteStore.open();
  await first.set(entry);
  await first.set({ ...entry, key: 'old', until: Date.now() - 1 });
  await expect(SqliteStore.open()).rejects.toThrow();
  first.close();

  const second = await vi.waitUntil(() => SqliteStore.open().catch(() => undefined), { timeout: 5000 });
  expect(await second.get('fr /home')).toEqual(entry);
  expect(await second.get('old')).toBe(undefined);
  second.close();
});

test('a new cookie is told of once, as the line that the browser hides', async () => {
  document.cookie = 'known=1';
  const watch = new CookieWatch();
  await watch.changes();
  const expires = new Date(Math.ceil(Date.now() / 1000) * 1000 + 60_000);
  document.cookie = `x-visitor-id=a=b; Expires=${expires.toUTCString()}`;
  const [first, second] = await Promise.all([watch.changes(), watch.changes()]);
  expect(first.map(parseSetCookie)).toEqual([{ name: 'x-visitor-id', value: 'a=b', expires }]);
  expect(second).toEqual([]);
});
