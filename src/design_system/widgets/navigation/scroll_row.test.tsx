import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ScrollRow } from './scroll_row';

const arrow = (side: 'left' | 'right') => document.querySelector<HTMLElement>(`button[data-side=${side}]`)!;
const isShown = (side: 'left' | 'right') => getComputedStyle(arrow(side)).visibility === 'visible';

test('an arrow shows while there is more on its side, and goes on for as long as it is held', async () => {
  const screen = await render(
    <ScrollRow hasArrows>
      <p style={{ width: 1500 }}>Composition du train</p>
    </ScrollRow>,
  );
  await expect.poll(() => [isShown('left'), isShown('right')]).toEqual([false, true]);

  arrow('right').dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  await expect.poll(() => [isShown('left'), isShown('right')], { timeout: 5000 }).toEqual([true, false]);
  arrow('right').dispatchEvent(new PointerEvent('pointerup', { bubbles: true }));

  await screen.rerender(
    <ScrollRow hasArrows>
      <p>Court</p>
    </ScrollRow>,
  );
  await expect.poll(() => [isShown('left'), isShown('right')]).toEqual([false, false]);
});
