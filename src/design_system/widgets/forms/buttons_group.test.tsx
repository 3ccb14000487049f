import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Button } from './button';
import { ButtonsGroup } from './buttons_group';

test('while one button works, the others wait', async () => {
  const payment = Promise.withResolvers<void>();
  const cancel = vi.fn();
  const screen = await render(
    <ButtonsGroup>
      <Button action={() => payment.promise}>Payer</Button>
      <Button kind="secondary" action={cancel}>
        Annuler
      </Button>
    </ButtonsGroup>,
  );
  const pay = screen.getByRole('button', { name: 'Payer' });
  await pay.click();
  await screen.getByRole('button', { name: 'Annuler' }).click();
  expect(cancel).not.toHaveBeenCalled();

  payment.resolve();
  await expect.element(pay).toHaveAttribute('aria-busy', 'false');
  await screen.getByRole('button', { name: 'Annuler' }).click();
  expect(cancel).toHaveBeenCalledOnce();
});
