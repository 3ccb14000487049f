import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Card } from './card';

test('holding a card does something else than pressing it', async () => {
  const press = vi.fn();
  const hold = vi.fn();
  const screen = await render(
    <Card onPress={press} onLongPress={hold}>
      Conversation
    </Card>,
  );
  const card = screen.getByRole('button');
  await card.click({ delay: 700 });
  expect([press.mock.calls.length, hold.mock.calls.length]).toEqual([0, 1]);
  await card.click();
  expect([press.mock.calls.length, hold.mock.calls.length]).toEqual([1, 1]);
  await card.click({ button: 'right' });
  expect([press.mock.calls.length, hold.mock.calls.length]).toEqual([1, 2]);
});
