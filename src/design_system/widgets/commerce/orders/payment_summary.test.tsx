import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import type { ExchangeBalanceBalanceType } from '#/sdk_model/after_sale/exchange_balance';
import { order } from '../sample_sales';
import { ExchangeSummary } from './exchange_summary';
import { PaymentSummary } from './payment_summary';

test('nobody pays before the terms are accepted', async () => {
  const onPay = vi.fn();
  const screen = await render(
    <InputForm onSubmit={onPay}>
      <PaymentSummary order={order} onLinkPress={vi.fn()} />
    </InputForm>,
  );
  const pay = screen.getByRole('button', { name: 'Payer 1 148,00 €' });
  const terms = screen.getByRole('checkbox');
  const problem = screen.getByText(order.legalInfo.error, { exact: true });

  await pay.click();
  await expect.element(problem).toBeVisible();
  await expect.element(terms).toHaveFocus();
  await expect.element(terms).toHaveAccessibleName(`${order.legalInfo.title} ${order.legalInfo.error}`);
  expect(onPay).not.toHaveBeenCalled();

  await terms.click();
  await expect.element(problem).not.toBeInTheDocument();
  await pay.click();
  expect(onPay).toHaveBeenCalledOnce();
});

test.each<[ExchangeBalanceBalanceType | undefined, string, string]>([
  ['POSITIVE', "Coût de l'échange", 'Payer 1 148,00 €'],
  ['NEGATIVE', 'Vous allez être remboursé', 'Continuer'],
  ['NEUTRAL', "Vous n'avez rien à payer", 'Continuer'],
  [undefined, "Vous n'avez rien à payer", 'Continuer'],
])('an exchange with the balance %s is headed "%s"', async (balance, title, button) => {
  const onSubmit = vi.fn();
  const screen = await render(
    <InputForm onSubmit={onSubmit}>
      <ExchangeSummary order={order} balance={balance} />
    </InputForm>,
  );
  await expect.element(screen.getByText(title)).toBeVisible();
  await screen.getByRole('button', { name: button }).click();
  expect(onSubmit).toHaveBeenCalledOnce();
});
