import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { Page } from './page';
import { SampleApp } from './sample_app';

function drag(target: Element, ...path: number[]) {
  const touch = (type: string, clientY: number) =>
    target.dispatchEvent(
      new TouchEvent(type, {
        bubbles: true,
        cancelable: true,
        touches: type === 'touchend' ? [] : [new Touch({ identifier: 1, target, clientY })],
      }),
    );
  touch('touchstart', path[0]!);
  for (const y of path) touch('touchmove', y);
  touch('touchend', path.at(-1)!);
}

test('pulling far enough from the top refreshes once at a time, and so does the keyboard', async () => {
  const loading = Promise.withResolvers<void>();
  const refresh = vi.fn(() => loading.promise);
  const Trips = () => (
    <Page title="Billets" onRefresh={refresh}>
      <p style={{ height: 2000 }}>Voyages</p>
    </Page>
  );
  const screen = await render(<SampleApp screens={[Trips]} />);
  await expect.element(screen.getByRole('heading')).toBeVisible();
  const page = screen.getByRole('main').element();

  drag(page, 100, 180);
  expect(refresh).not.toHaveBeenCalled();
  drag(page, 100, 180, 300);
  await expect.element(screen.getByRole('progressbar')).toBeVisible();
  drag(page, 100, 180, 300);
  expect(refresh).toHaveBeenCalledTimes(1);

  loading.resolve();
  await expect.element(screen.getByRole('progressbar')).not.toBeInTheDocument();
  page.scrollTo({ top: 200, behavior: 'instant' });
  drag(page, 100, 180, 300);
  expect(refresh).toHaveBeenCalledTimes(1);

  screen.getByRole('button', { name: 'Actualiser' }).element().focus();
  await userEvent.keyboard('{Enter}');
  expect(refresh).toHaveBeenCalledTimes(2);
});
