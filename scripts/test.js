import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './prepare.js';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const places = [
  ...process.env.PATH.split(delimiter).flatMap((folder) => names.map((name) => join(folder, name))),
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];
process.env.CHROMIUM ??= places.find(existsSync) ?? '';
if (!process.env.CHROMIUM) {
  console.error('No Chromium found: install it (on Debian: apt-get install chromium), or name its file in CHROMIUM.');
  process.exit(1);
}

const vitest = (...args) => run('node_modules/.bin/vitest', 'run', ...args);
const tests = process.argv.slice(2);
if (tests.length) vitest(...tests);
else {
  run('npm', 'run', '--silent', 'check');
  vitest('--project', 'node', '--project', 'browser');
  // Alone: whoever walks through the app has no patience for a machine that does other things.
  vitest('--project', 'e2e', '--no-file-parallelism');
}
