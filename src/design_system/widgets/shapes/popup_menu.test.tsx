import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { PopupMenu } from './popup_menu';

test('the menu is operated by keyboard, and Escape closes nothing but the menu', async () => {
  const remove = vi.fn();
  const escaped = vi.fn();
  addEventListener('keydown', ({ key, defaultPrevented }) => key === 'Escape' && !defaultPrevented && escaped());
  const screen = await render(
    <PopupMenu
      label="Options"
      items={[
        { label: 'Renommer', action: () => {} },
        { label: 'Supprimer', action: remove },
      ]}
    />,
  );
  const opener = screen.getByRole('button', { name: 'Options' });
  await opener.click();
  await expect.element(screen.getByRole('menuitem', { name: 'Renommer' })).toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(screen.getByRole('menu')).not.toBeInTheDocument();
  await expect.element(opener).toHaveFocus();
  expect(escaped).not.toHaveBeenCalled();

  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByRole('menuitem', { name: 'Renommer' })).toHaveFocus();
  await userEvent.keyboard('{ArrowUp}{Enter}');
  expect(remove).toHaveBeenCalledTimes(1);
  await expect.element(screen.getByRole('menu')).not.toBeInTheDocument();
});
