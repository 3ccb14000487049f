import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { heldTrip, trip } from './sample_trips';
import { TripCard } from './trip_card';

const actions = { onPress: vi.fn(), onDisruptionPress: vi.fn(), onTicketPress: vi.fn() };
const namesIn = (container: Element) =>
  Array.from(container.querySelectorAll('button'), ({ textContent }) => textContent.trim());

test('a trip without tickets yet leads to none', async () => {
  const screen = await render(<TripCard trip={trip} {...actions} />);
  expect(namesIn(screen.container)).toEqual(['Voir votre billet', 'Voir le détail']);
  const { tripDetails } = trip;
  const outwardJourney = tripDetails.outwardJourney.rebuild({ ticketing: [] });
  await screen.rerender(
    <TripCard trip={trip.rebuild({ tripDetails: tripDetails.rebuild({ outwardJourney }) })} {...actions} />,
  );
  expect(namesIn(screen.container)).toEqual(['Voir le détail']);
});

test('a held trip can be resumed, consulted and given up, and not resumed twice', async () => {
  const option = { onCancel: vi.fn(), onConsult: vi.fn(), onFinalize: vi.fn() };
  const screen = await render(<TripCard trip={heldTrip} {...actions} option={option} />);
  await screen.getByRole('button', { name: 'Reprendre la commande' }).click();
  await screen.getByRole('button', { name: 'Annuler cette option' }).click();
  const [held] = heldTrip.preReservedTrips!;
  expect([option.onFinalize.mock.calls, option.onCancel.mock.calls]).toEqual([[[held]], [[held]]]);

  await screen.rerender(<TripCard trip={heldTrip} {...actions} option={{ ...option, isLoading: true }} />);
  expect(namesIn(screen.container)).toEqual(['Consulter cette option', 'Annuler cette option']);
});

test('between the way there and the way back, the days left are told', async () => {
  const now = Temporal.Now.zonedDateTimeISO();
  const { outwardJourney } = trip.tripDetails;
  const tripDetails = trip.tripDetails.rebuild({
    outwardJourney: outwardJourney.rebuild({ arrivalDate: now.subtract({ hours: 1 }) }),
    inwardJourney: outwardJourney.rebuild({ departureDate: now.add({ days: 3, hours: 1 }) }),
  });
  const screen = await render(<TripCard trip={trip.rebuild({ tripDetails })} {...actions} />);
  await expect.element(screen.getByText('Votre trajet retour est dans 3 jours')).toBeVisible();
});
