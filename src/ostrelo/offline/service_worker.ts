/** Runs beside the app in the browser, and opens it where there is no network. The build puts in what it has built. */
declare const built: {
  /** Changes with anything in the app. */
  readonly version: string;
  readonly files: readonly string[];
  /** One of them for each language. */
  readonly texts: Readonly<Record<string, string>>;
  /** What lies below these paths is not the app. */
  readonly backend: readonly string[];
};

interface Lasting extends Event {
  waitUntil(work: Promise<unknown>): void;
}
interface Fetching extends Lasting {
  readonly request: Request;
  respondWith(answer: Promise<Response>): void;
}
declare const self: {
  addEventListener(type: 'install' | 'activate', hear: (event: Lasting) => void): void;
  addEventListener(type: 'fetch', hear: (event: Fetching) => void): void;
  skipWaiting(): Promise<void>;
  readonly clients: { claim(): Promise<void> };
};

const { version, files, texts, backend } = built;
let opened: Promise<Cache> | undefined;
const cache = () => (opened ??= caches.open(`app ${version}`));
const language = new URLSearchParams(location.search).get('language') ?? '';
const otherTexts = Object.entries(texts).flatMap(([name, file]) => (name === language ? [] : file));

self.addEventListener('install', (event) => event.waitUntil(install()));
self.addEventListener('activate', (event) => event.waitUntil(takeOver()));
self.addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET' || origin !== location.origin) return;
  if (pathname.startsWith('/assets/') || files.includes(pathname)) event.respondWith(openFile(pathname));
  else if (isOfBackend(pathname)) return;
  else if (request.mode === 'navigate' && request.destination === 'document') event.respondWith(openPage(request));
});

const isOfBackend = (path: string) => backend.some((root) => path === root || path.startsWith(`${root}/`));

/** Some files at a time, so that the passenger's own requests get through. */
async function install(): Promise<void> {
  const own = await cache();
  await own.add(new Request('/', { cache: 'no-cache' }));
  const wanted = files.filter((file) => !otherTexts.includes(file));
  for (let at = 0; at < wanted.length; at += 50) await own.addAll(wanted.slice(at, at + 50));
  await self.skipWaiting();
}

/** A page that is open goes on with the version it has begun with, until it is opened again. */
async function takeOver(): Promise<void> {
  const versions = (await caches.keys()).filter((name) => name.startsWith('app '));
  await Promise.all(versions.slice(0, -2).map((old) => caches.delete(old)));
  await self.clients.claim();
}

async function openPage(request: Request): Promise<Response> {
  const kept = await (await cache()).match('/');
  if (!kept) return fetch(request);
  // Whoever reloads the page wants the newest one.
  if (request.cache === 'default') return kept;
  return fetch(request.url, { cache: 'no-cache', signal: AbortSignal.timeout(5000) }).catch(() => kept);
}

async function openFile(path: string): Promise<Response> {
  const own = await cache();
  const kept = (await own.match(path)) ?? (await caches.match(path));
  if (kept) return kept;
  const answer = await fetch(path);
  if (answer.ok) await own.put(path, answer.clone());
  return answer;
}

export {};
