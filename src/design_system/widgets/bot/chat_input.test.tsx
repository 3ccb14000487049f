import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { ChatInput } from './chat_input';

test('nothing written turns to speaking, anything else is sent and leaves the field', async () => {
  const send = vi.fn();
  const speak = vi.fn();
  const screen = await render(<ChatInput onSubmit={send} onVoice={speak} />);
  await screen.getByRole('button', { name: 'Passer en mode vocal' }).click();
  expect(speak).toHaveBeenCalledTimes(1);

  const field = screen.getByRole('textbox', { name: 'Écrivez votre message…' });
  await field.click();
  await userEvent.keyboard('Bonjour{Shift>}{Enter}{/Shift}Ma place');
  await screen.getByRole('button', { name: 'Envoyer votre message' }).click();
  await userEvent.type(field, '  {Enter}');
  expect(send.mock.calls).toEqual([['Bonjour\nMa place'], ['  ']]);
  await expect.element(field).toHaveValue('');
  expect(speak).toHaveBeenCalledTimes(1);
});

test('the field grows with its text, up to a height', async () => {
  const screen = await render(<ChatInput onSubmit={() => {}} />);
  const field = screen.getByRole('textbox');
  const height = () => field.element().parentElement!.offsetHeight;
  const short = height();
  await field.fill('Bonjour\n'.repeat(3));
  expect(height()).toBeGreaterThan(short + 40);
  await field.fill('Bonjour\n'.repeat(30));
  expect(height()).toBe(164);
});
