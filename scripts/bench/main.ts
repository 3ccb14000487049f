import { readdirSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type BrowserContextOptions, chromium, type Page } from 'playwright';
import { build } from 'vite';
import { usedPhone } from '../../e2e/used_phone';
import { serveApp } from '../serve';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
const rows: { measured: string; result: string; limit: string }[] = [];
const report = (measured: string, result: string, limit = '') => void rows.push({ measured, result, limit });

const app = await serveApp();
const phone = usedPhone(app.url);
await build({
  root: 'scripts/bench/pages',
  base: '/bench/',
  logLevel: 'warn',
  build: {
    outDir: '../../../dist/bench',
    emptyOutDir: true,
    rolldownOptions: { input: ['scripts/bench/pages/bare.html', 'scripts/bench/pages/records.html'] },
  },
});
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

await measureRecords();
await measureSize();
await measureComponents();
await measureStart();
await measureTapAndScroll();
console.table(rows);
await browser.close();
await app.close();
process.exit();

async function open(address: string, options: BrowserContextOptions = phone): Promise<Page> {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  await page.goto(app.url + address);
  return page;
}

function search(page: Page) {
  return page.getByRole('button', { name: /^Rechercher/ });
}

/** Chooses Lyon to Saint-Étienne, where many trains run. */
async function findTrains(page: Page) {
  for (const [field, typed] of [
    ['Rechercher', 'Saint-Étienne'],
    ['Départ :', 'Lyon'],
  ] as const) {
    await page.getByRole('textbox', { name: field, exact: true }).fill(typed);
    await page.getByRole('listitem').getByRole('button', { name: typed }).click();
  }
  await page.getByRole('button', { name: 'Voir les prix' }).click();
}

async function measureRecords() {
  const page = await open('');
  const answers: { longDistance: { proposals: { proposals: unknown[] } } }[] = [];
  page.on('response', async (response) => {
    if (/\/itineraries(\/more)?$/.test(response.url())) answers.push(await response.json());
  });
  await search(page).click();
  await findTrains(page);
  await showTrains(page, 70);
  const [first] = answers;
  first!.longDistance.proposals.proposals = answers.flatMap((answer) => answer.longDistance.proposals.proposals);
  await page.goto(`${app.url}bench/records.html`);
  const { kilobytes, ratio } = await page.evaluate(
    (text) => (window as unknown as { measure(text: string): { kilobytes: number; ratio: number } }).measure(text),
    JSON.stringify(first),
  );
  report(`Records from a parsed answer of ${kilobytes.toFixed(0)} kB, against JSON.parse`, ratio.toFixed(2), '1');
  await page.context().close();
}

async function measureSize() {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const parts: Promise<[string, number]>[] = [];
  page.on('response', (response) => {
    const name = new URL(response.url()).pathname.split('/').at(-1)!;
    if (name.endsWith('.js')) parts.push(response.body().then((body) => [name, gzipSync(body).length / 1000]));
  });
  await page.goto(app.url);
  await search(page).waitFor();
  const sizes = (await Promise.all(parts)).sort((a, b) => b[1] - a[1]);
  for (const [name, size] of sizes.filter(([, size]) => size >= 1)) report(`  ${name}`, `${size.toFixed(1)} kB`);
  const total = sizes.reduce((sum, [, size]) => sum + size, 0);
  report('Script and texts before the home screen, gzipped', `${total.toFixed(0)} kB`, '180 kB');
  await context.close();
}

/** All that belongs to the design system's own components, in one script. */
async function measureComponents() {
  const folders = ['components', 'icons', 'utils', 'forms', 'navigation', 'shapes', 'bot'];
  const input = folders
    .map((folder) => `src/design_system/widgets/${folder}`)
    .flatMap((path) => readdirSync(path, { recursive: true, encoding: 'utf8' }).map((name) => `${path}/${name}`))
    .filter((path) => /(?<!\.test|\.samples|\/sample_app)\.tsx$/.test(path));
  const name = 'design_system';
  const built = await build({
    logLevel: 'warn',
    build: {
      write: false,
      rolldownOptions: {
        input,
        preserveEntrySignatures: 'strict',
        external: /^(react|react-dom|libphonenumber-js)(\/|$)/,
        output: { codeSplitting: { groups: [{ name, test: /^(?!.*service_worker)/ }] } },
      },
    },
  });
  const { output } = built as Extract<typeof built, { output: unknown }>;
  const chunk = output.find((file) => file.type === 'chunk' && file.name === name);
  const size = chunk?.type === 'chunk' ? gzipSync(chunk.code).length / 1000 : NaN;
  report('All components of the design system, gzipped', `${size.toFixed(1)} kB`, '60 kB');
}

async function measureStart() {
  const times = { bare: [] as number[], app: [] as number[] };
  for (let round = 0; round < 21; round++) {
    for (const [kind, address] of [
      ['bare', 'bench/bare.html'],
      ['app', ''],
    ] as const) {
      const page = await (await browser.newContext(phone)).newPage();
      await page.addInitScript(() => {
        const seen = new MutationObserver(() => {
          if (!document.querySelector('#app button')) return;
          seen.disconnect();
          requestAnimationFrame(() => setTimeout(() => Object.assign(window, { usable: performance.now() })));
        });
        seen.observe(document, { childList: true, subtree: true });
      });
      await page.goto(app.url + address);
      const usable = await page.waitForFunction(() => (window as unknown as { usable?: number }).usable);
      times[kind].push((await usable.jsonValue()) as number);
      await page.context().close();
    }
  }
  const [bare, own] = [median(times.bare), median(times.app)];
  report(
    'Start, against a bare React page',
    `${(own / bare).toFixed(2)} (${own.toFixed(0)} / ${bare.toFixed(0)} ms)`,
    '2',
  );
}

async function measureTapAndScroll() {
  const first: number[] = [];
  const again: number[] = [];
  const frames: number[] = [];
  for (let round = 0; round < 7; round++) {
    const page = await open('');
    await search(page).waitFor();
    const device = await page.context().newCDPSession(page);
    await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    first.push(await tap(page));
    await page.getByRole('button', { name: 'Annuler' }).click();
    await page.getByRole('textbox', { name: 'Rechercher', exact: true }).waitFor({ state: 'detached' });
    again.push(await tap(page));
    if (round === 0) {
      await findTrains(page);
      frames.push(...(await scrollThrough(page, 100)));
    }
    await page.context().close();
  }
  report('Tap to the search page painted, first time', `${median(first).toFixed(0)} ms`, '300 ms');
  report('Tap to the search page painted, opened before', `${median(again).toFixed(0)} ms`, '150 ms');
  report('Worst frame while 100 trains scroll by', `${Math.max(...frames).toFixed(0)} ms`, '50 ms');
}

async function tap(page: Page): Promise<number> {
  const painted = page.evaluate(
    () =>
      new Promise<number>((done) => {
        addEventListener(
          'click',
          ({ timeStamp }) => {
            const look = () =>
              document.querySelector('[role=search] input')
                ? requestAnimationFrame(() => setTimeout(() => done(performance.now() - timeStamp)))
                : requestAnimationFrame(look);
            look();
          },
          { once: true, capture: true },
        );
      }),
  );
  await search(page).tap();
  return painted;
}

/** Asks for later trains until there are so many. */
async function showTrains(page: Page, count: number) {
  const trains = page.getByRole('listitem').filter({ hasText: /€|Complet/ });
  const later = page
    .getByRole('button', { name: /Trains suivants|Jour suivant/ })
    .and(page.locator('[aria-busy=false]'));
  await trains.first().waitFor();
  while ((await trains.count()) < count) await later.click();
  return trains;
}

/** The time between one frame and the next, from the first train to the last. */
async function scrollThrough(page: Page, count: number): Promise<number[]> {
  const trains = await showTrains(page, count);
  await trains.first().scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  return page.evaluate(async () => {
    const scroller = [...document.querySelectorAll('main')].findLast((main) => main.scrollHeight > main.clientHeight)!;
    const times: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
      scroller.scrollBy({ top: 60, behavior: 'instant' });
      const now = await new Promise<number>(requestAnimationFrame);
      times.push(now - last);
      last = now;
    }
    return times;
  });
}
