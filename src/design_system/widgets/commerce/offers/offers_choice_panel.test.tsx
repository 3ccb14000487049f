import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { exchangeOffer, promotedOffer, standardOffer } from '../sample_sales';
import { OffersChoicePanel } from './offers_choice_panel';

test('a tap on an offer opens it and closes the other; only its button chooses it', async () => {
  const onChoose = vi.fn();
  const screen = await render(
    <OffersChoicePanel
      offers={[promotedOffer, standardOffer]}
      isInward
      onChoose={onChoose}
      onSeeConditions={vi.fn()}
    />,
  );
  const choose = screen.getByRole('button', { name: /^Choisir ce retour pour/ });
  expect(choose.elements()).toHaveLength(0);

  await screen.getByText('57,00 €', { exact: true }).last().click({ force: true });
  await expect.element(choose).toHaveTextContent('57,00 €');
  await screen.getByRole('button', { name: 'Ouvrir le détail' }).click();
  await expect.element(choose).toHaveTextContent('95,00 €');
  expect(onChoose).not.toHaveBeenCalled();

  await choose.click();
  expect(onChoose).toHaveBeenCalledExactlyOnceWith(standardOffer);
  await screen.getByRole('button', { name: 'Masquer le détail' }).click();
  expect(choose.elements()).toHaveLength(0);
});

const OneOffer = () => <OffersChoicePanel offers={[exchangeOffer]} onChoose={vi.fn()} onSeeConditions={vi.fn()} />;
const screens = [OneOffer];

test('a single offer is open; for an exchange it tells the supplement in place of the travellers', async () => {
  const screen = await render(<SampleApp screens={screens} />);
  await expect.element(screen.getByText('Supplément à payer')).toBeVisible();
  await expect.element(screen.getByText('Jean Durand')).not.toBeInTheDocument();
  await screen.getByRole('button', { name: 'Services inclus et à la carte' }).click();
  await expect.element(screen.getByRole('listitem').filter({ hasText: 'Voiture-bar' })).toBeVisible();
});
