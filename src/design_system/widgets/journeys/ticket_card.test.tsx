import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { TicketCard } from './ticket_card';

const card = { title: 'Ticket 1 heure', cityName: 'Rennes', count: 1, onSeeTerms() {}, onValidate() {} };
const validation = (seconds: number, connections: number, onEnd = () => {}) => {
  const end = Temporal.Now.zonedDateTimeISO().add({ milliseconds: seconds * 1000 });
  return { start: end.subtract({ hours: 1 }), end, connections, validations: 0, onEnd, onShow() {} };
};

test.each([
  ['to be validated', undefined, ['Composter un titre']],
  ['in use, with a change left', validation(600, 1), ['Afficher', 'Composter à nouveau']],
  ['in use, with none left', validation(600, 0), ['Afficher']],
  ['run out', validation(-1, 1), []],
])('a ticket %s', async (_, state, buttons) => {
  const screen = await render(<TicketCard {...card} {...(state && { validation: state })} />);
  const names = screen
    .getByRole('button')
    .elements()
    .map(({ textContent }) => textContent);
  expect(names).toEqual([...buttons, "Voir les conditions d'utilisation"]);
});

test('a validation runs out before the eyes of the passenger, and once', async () => {
  const end = vi.fn();
  const screen = await render(<TicketCard {...card} validation={validation(1.5, 1, end)} />);
  await expect.element(screen.getByText(/^Validité : [12] seconde/)).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Afficher' }), { timeout: 5000 }).not.toBeInTheDocument();
  expect(end).toHaveBeenCalledOnce();
});
