import { beforeEach, expect, test, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { deviceCalendars } from './device_calendars';
import { geolocation } from './geolocation';
import { permissions } from './permissions';
import { forgetServices } from './service';

beforeEach(forgetServices);

const browser = cdp() as unknown as { send(method: string, params?: object): Promise<any> };

/** Answers for the passenger what the browser asks. */
async function answer(setting: 'granted' | 'denied') {
  const { browserContextId } = (await browser.send('Target.getTargetInfo')).targetInfo;
  const permission = { name: 'geolocation' };
  await browser.send('Browser.setPermission', { permission, setting, origin: location.origin, browserContextId });
}

const move = (latitude: number) =>
  browser.send('Emulation.setGeolocationOverride', { latitude, longitude: -1.6, accuracy: 9 });

test('a browser tells where the passenger is, if they allow it', async () => {
  await answer('granted');
  await move(48.1);
  expect(await permissions().request('location')).toBe('granted');
  const position = { latitude: 48.1, longitude: -1.6, accuracy: 9, altitude: 0, heading: 0, speed: 0 };
  expect(await geolocation().read(2000)).toMatchObject(position);
  const hear = vi.fn();
  const stop = geolocation().watch(hear);
  await move(48.2);
  await expect.poll(() => hear.mock.lastCall?.[0].latitude).toBe(48.2);
  stop();

  await answer('denied');
  expect(await permissions().request('location')).toBe('permanentlyDenied');
  await expect(geolocation().read(2000)).rejects.toThrow();
});

test('what a browser has not is refused for good', async () => {
  expect(await permissions().request('backgroundLocation')).toBe('permanentlyDenied');
  expect(await permissions().openSettings()).toBe(false);
});

test('a trip goes into the phone’s calendar as a file', async () => {
  const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  const calendar = await deviceCalendars().create('Railvo', '#127996');
  const now = Temporal.Now.zonedDateTimeISO();
  expect(await deviceCalendars().addEvents(calendar!, [{ title: 'Rennes', start: now, end: now, reminders: [] }])).toBe(
    true,
  );
  const { href, download } = click.mock.contexts[0] as HTMLAnchorElement;
  expect(download).toBe('Railvo.ics');
  expect(await (await fetch(href)).text()).toContain('SUMMARY:Rennes');
});
