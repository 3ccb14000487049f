import { readdirSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { chromium, type Page } from 'playwright';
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
await measureTap();
await measureTrains();
console.table(rows);
await browser.close();
await app.close();
process.exit();

async function open(address = ''): Promise<Page> {
  const page = await (await browser.newContext(phone)).newPage();
  await page.addInitScript('globalThis.__name = (named) => named'); // functions sent to the page come with it
  await page.goto(app.url + address);
  return page;
}

async function slowDown(page: Page) {
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

function search(page: Page) {
  return page.getByRole('button', { name: /^Rechercher/ });
}

/** Goes from home to the question who travels, from Lyon to Marseille. No mouse is left behind for each frame to look for. */
async function askForTrains(page: Page) {
  await search(page).dispatchEvent('click');
  for (const [field, typed] of [
    ['Rechercher', 'Marseille'],
    ['Départ :', 'Lyon'],
  ] as const) {
    await page.getByRole('textbox', { name: field, exact: true }).fill(typed);
    await page.getByRole('listitem').getByRole('button', { name: typed }).dispatchEvent('click');
  }
  return page.getByRole('button', { name: 'Voir les prix' });
}

interface Answer {
  longDistance: { proposals?: { proposals: { id: string }[] } };
}

/** Has the backend answer with so many trains. */
async function multiplyTrains(page: Page, count: number): Promise<Answer[]> {
  const answers: Answer[] = [];
  await page.route('**/itineraries', async (route) => {
    const response = await route.fetch();
    const answer: Answer = await response.json();
    const found = answer.longDistance.proposals;
    if (found) {
      const trains = found.proposals;
      found.proposals = Array.from({ length: count }, (_, id) => ({ ...trains[id % trains.length]!, id: String(id) }));
      answers.push(answer);
    }
    await route.fulfill({ response, json: answer });
  });
  return answers;
}

async function measureRecords() {
  const page = await open();
  const answers = await multiplyTrains(page, 70);
  await (await askForTrains(page)).click();
  await trains(page).first().waitFor();
  await page.goto(`${app.url}bench/records.html`);
  const { kilobytes, ratio } = await page.evaluate(
    (text) => (window as unknown as { measure(text: string): { kilobytes: number; ratio: number } }).measure(text),
    JSON.stringify(answers[0]),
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
          requestAnimationFrame(() => setTimeout(() => console.log('usable', performance.now())));
        });
        seen.observe(document, { childList: true, subtree: true });
      });
      // The page tells by itself: to ask it would cost the time that is measured.
      const told = page.waitForEvent('console', (message) => message.text().startsWith('usable'));
      await page.goto(app.url + address, { waitUntil: 'commit' });
      const usable = Number((await told).text().split(' ')[1]);
      times[kind].push(usable);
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

async function measureTap() {
  const first: number[] = [];
  const again: number[] = [];
  for (let round = 0; round < 7; round++) {
    const page = await open();
    await search(page).waitFor();
    await slowDown(page);
    first.push(await tap(page));
    await page.getByRole('button', { name: 'Annuler' }).click();
    await page.getByRole('textbox').waitFor({ state: 'detached' });
    again.push(await tap(page));
    await page.context().close();
  }
  report('Tap to the search page painted, first time', `${median(first).toFixed(0)} ms`, '300 ms');
  report('Tap to the search page painted, opened before', `${median(again).toFixed(0)} ms`, '150 ms');
}

async function tap(page: Page): Promise<number> {
  const painted = page.evaluate(
    () =>
      new Promise<number>((done) => {
        addEventListener(
          'click',
          ({ timeStamp }) => {
            const look = () =>
              document.querySelector('main input')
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

function trains(page: Page) {
  return page.getByRole('tabpanel').getByRole('listitem');
}

async function measureTrains() {
  const first: number[] = [];
  const again: number[] = [];
  for (let round = 0; round < 7; round++) {
    const page = await open();
    const button = await askForTrains(page);
    await button.waitFor();
    // Over a phone's network, the page has come in long before its trains.
    await page.route('**/itineraries', async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 700));
      await route.continue();
    });
    await slowDown(page);
    const painted = paintTrains(page);
    await button.tap();
    first.push(await painted);
    await page.waitForTimeout(1000);
    const repainted = paintTrains(page);
    await page.getByRole('tabpanel').getByRole('button', { pressed: false }).last().dispatchEvent('click');
    again.push(await repainted);
    await page.context().close();
  }
  report('From the answer to the trains painted, first time', `${median(first).toFixed(0)} ms`, '100 ms');
  report('From the answer to the trains painted, other day', `${median(again).toFixed(0)} ms`, '100 ms');

  const page = await open();
  await multiplyTrains(page, 100);
  await (await askForTrains(page)).click();
  await trains(page).first().waitFor();
  await slowDown(page);
  report(
    'Worst frame while 100 trains scroll by',
    `${Math.max(...(await scrollThrough(page))).toFixed(0)} ms`,
    '50 ms',
  );
  await page.context().close();
}

/** The time from the end of the next answer to the end of the frame that shows its trains. */
function paintTrains(page: Page): Promise<number> {
  return page.evaluate(() => {
    const answers = () =>
      performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('/itineraries')) as PerformanceResourceTiming[];
    const before = answers().length;
    return new Promise<number>((done) => {
      // To look in every frame would ask for frames that nobody else needs.
      const seen = new MutationObserver(() => {
        const answer = answers()[before];
        if (!answer || !document.querySelector('[role=tabpanel] li')) return;
        seen.disconnect();
        requestAnimationFrame(() => {
          const frame = new MessageChannel();
          frame.port1.onmessage = () => done(performance.now() - answer.responseEnd);
          frame.port2.postMessage('');
        });
      });
      seen.observe(document, { childList: true, subtree: true });
    });
  });
}

/** The time between one frame and the next, from the first train to the last. */
async function scrollThrough(page: Page): Promise<number[]> {
  await trains(page).first().scrollIntoViewIfNeeded();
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
