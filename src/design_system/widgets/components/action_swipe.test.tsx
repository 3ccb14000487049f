import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { cdp, userEvent } from 'vitest/browser';
import { ActionSwipe } from './action_swipe';

/** Moves a finger over the row, to the left if negative. */
async function swipe(row: Element, distance: number) {
  const frame = window.frameElement!.getBoundingClientRect(); // the runner may show the page smaller than it is
  const scale = frame.width / innerWidth;
  const { left, right, top } = row.getBoundingClientRect();
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved: number) => {
    const x = frame.x + ((distance < 0 ? right - 20 : left + 20) + moved) * scale;
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y: frame.y + (top + 20) * scale }];
    return cdp().send('Input.dispatchTouchEvent', { type, touchPoints });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= 10; step++) await touch('touchMove', (distance * step) / 10);
  await new Promise((done) => setTimeout(done, 150)); // the finger rests, so that the row is not thrown
  await touch('touchEnd', 0);
}

test('a swipe past half the row runs its action, a shorter one does not', async () => {
  const onDelete = vi.fn();
  const onRead = vi.fn();
  const screen = await render(
    <ActionSwipe onDelete={onDelete} onRead={onRead}>
      <p>Train à l’heure</p>
    </ActionSwipe>,
  );
  const row = screen.container.firstElementChild!;
  const isAtRest = () => Math.round(row.scrollLeft) === row.clientWidth;
  await expect.poll(isAtRest).toBe(true);
  await swipe(row, -100);
  await expect.poll(isAtRest).toBe(true);
  expect(onDelete).not.toHaveBeenCalled();

  await swipe(row, 300);
  await expect.poll(() => onRead.mock.calls.length).toBe(1);
  await expect.poll(isAtRest).toBe(true);

  await swipe(row, -300);
  await expect.poll(() => onDelete.mock.calls.length).toBe(1);
  expect(onRead).toHaveBeenCalledOnce();
});

test('keys reach the actions too', async () => {
  const onDelete = vi.fn();
  await render(
    <ActionSwipe onDelete={onDelete}>
      <p>Train à l’heure</p>
    </ActionSwipe>,
  );
  await userEvent.tab();
  expect(onDelete).not.toHaveBeenCalled();
  await userEvent.keyboard('{Enter}');
  expect(onDelete).toHaveBeenCalledOnce();
});
