/*
 * Checks the timer against a faked clock, so that seconds and months pass at once. Each test
 * starts with new preferences, and the key in them shows whether a time is still stored. A second
 * timer with the same id plays the restarted app.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Preferences, preferences } from '#/platform/preferences';
import { ScheduledTimer } from './scheduled_timer';

const act = vi.fn();
beforeEach(async () => {
  vi.useFakeTimers();
  act.mockClear();
  preferences.use(new Preferences());
  await preferences().opened;
});
afterEach(() => void vi.useRealTimers());

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000);
/**
 * The async form lets promises settle between timers; the timer needs this, as it removes its key
 * before it acts.
 */
const wait = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

test('it acts once, at the last time given, and forgets it', async () => {
  const timer = new ScheduledTimer('cart', act);
  await timer.schedule(inSeconds(2));
  await timer.schedule(inSeconds(5));
  // Past the first time of 2 seconds but short of the second of 5, so a leftover first timer would
  // show here.
  await wait(4.9);
  expect(act).not.toHaveBeenCalled();
  await wait(60);
  expect(act).toHaveBeenCalledOnce();
  expect(preferences().keys()).toEqual([]);
});

test('a restart of the app changes nothing, unless the time passes meanwhile', async () => {
  const timer = new ScheduledTimer('cart', act);
  await timer.schedule(inSeconds(30));
  timer.stop();
  new ScheduledTimer('cart', act);
  await wait(31);
  expect(act).toHaveBeenCalledOnce();

  // A time in the past is stored but starts nothing. The count stays at the one call from before,
  // and the key remains, since only a run or clearSchedule removes it.
  await timer.schedule(inSeconds(-1));
  new ScheduledTimer('cart', act);
  await wait(60);
  expect(act).toHaveBeenCalledOnce();
  expect(preferences().keys()).toEqual(['_scheduled_timer_next_run_cart']);
});

test('a time months away is not taken for now', async () => {
  // Sixty days are 5,184,000,000 ms, more than the 2,147,483,647 ms that one timer can wait, so
  // the wait has to be split into three.
  await new ScheduledTimer('cart', act).schedule(inSeconds(60 * 86_400));
  await wait(59 * 86_400);
  expect(act).not.toHaveBeenCalled();
  await wait(2 * 86_400);
  expect(act).toHaveBeenCalledOnce();
});
