import { type BrowserContextOptions, chromium, type Page } from 'playwright';
import { inject } from 'vitest';
import { usedPhone } from './used_phone';

/** Opens the app on a phone, hands it to the passenger, and closes it. Any error on the page ends the journey. */
export async function onPhone(walk: (page: Page) => Promise<void>, options: BrowserContextOptions = {}): Promise<void> {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  try {
    const page = await browser.newPage({
      ...usedPhone(inject('url')),
      timezoneId: 'Europe/Paris',
      reducedMotion: 'reduce',
      ...options,
    });
    const errors: unknown[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.goto(inject('url'));
    await walk(page);
    if (errors.length) throw new AggregateError(errors, 'The page reported errors');
  } finally {
    await browser.close();
  }
}
