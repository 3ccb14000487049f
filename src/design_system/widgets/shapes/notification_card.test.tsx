import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { NotificationCard } from './notification_card';

test('while notifications are being chosen, a tap on one ticks it and opens nothing', async () => {
  const open = vi.fn();
  const select = vi.fn();
  const card = { topic: 'travel', text: 'Retard de 10 minutes', date: 'Hier', isUnread: true, onPress: open } as const;
  const screen = await render(<NotificationCard {...card} />);
  await screen.getByText('Retard').click();
  expect(open).toHaveBeenCalledTimes(1);

  await screen.rerender(<NotificationCard {...card} selected={false} onSelect={select} />);
  await screen.getByText('Retard').click();
  expect(select).toHaveBeenCalledExactlyOnceWith(true);
  expect(open).toHaveBeenCalledTimes(1);
});
