import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { showSnackbar, showSnackbarFromModel, Snackbars } from './snackbar';

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
afterEach(() => void vi.useRealTimers());

test('messages are shown one after the other, five seconds each', async () => {
  const screen = await render(<Snackbars />);
  const status = screen.getByRole('status');
  showSnackbar({ text: 'Enregistré' });
  showSnackbarFromModel({ description: 'Supprimé', severity: 'a new one' });
  await expect.element(status).toHaveTextContent('Enregistré');
  vi.advanceTimersByTime(4900);
  await expect.element(status).toHaveTextContent('Enregistré');
  vi.advanceTimersByTime(200);
  await expect.element(status).toHaveTextContent('Supprimé');
  vi.advanceTimersByTime(5000);
  await expect.element(status).toBeEmptyDOMElement();
});

test('an action runs once, closes its message, and waits for whoever has reached it', async () => {
  const undo = vi.fn();
  const screen = await render(<Snackbars />);
  showSnackbar({ text: 'Supprimé', action: { label: 'Annuler', run: undo } });
  const button = screen.getByRole('button', { name: 'Annuler' });
  (await vi.waitFor(() => button.element() as HTMLElement)).focus();
  await expect.element(button).toHaveFocus();
  vi.advanceTimersByTime(20_000);
  await button.dblClick();
  await expect.element(screen.getByRole('status')).toBeEmptyDOMElement();
  expect(undo).toHaveBeenCalledOnce();

  showSnackbar({ text: 'Rétabli' });
  await expect.element(screen.getByRole('status')).toHaveTextContent('Rétabli');
  vi.advanceTimersByTime(5100);
  await expect.element(screen.getByRole('status')).toBeEmptyDOMElement();
});
