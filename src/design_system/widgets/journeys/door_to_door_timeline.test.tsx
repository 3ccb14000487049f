import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { DoorToDoorTimeline } from './door_to_door_timeline';
import { heard } from './heard';
import { itinerary } from './sample_trips';

const actions = {
  onBuyTicketPress: vi.fn(),
  onEmergencyPress: vi.fn(),
  onLegDetailPress: vi.fn(),
  onLegDisruptionsPress: vi.fn(),
  onWalkingNavigation: vi.fn(),
};

test('only walks can be shown on a map, and only rides with known stops lead to them', async () => {
  const screen = await render(<DoorToDoorTimeline itinerary={itinerary} {...actions} />);
  const maps = screen.getByRole('button', { name: /^Ouvrir la navigation vers/ });
  expect(maps.all()).toHaveLength(2);
  await maps.first().click();
  const [walk, , , train] = itinerary.legs;
  expect(actions.onWalkingNavigation).toHaveBeenCalledWith(walk!.origin.coordinates, walk!.destination.coordinates);

  await expect.element(screen.getByRole('button', { name: 'Métro a' })).not.toBeInTheDocument();
  await screen.getByRole('button', { name: /Vers|Paris Montparnasse\./ }).click();
  expect(actions.onLegDetailPress).toHaveBeenCalledExactlyOnceWith(train);
});

test('the stops of a ride unfold; for a car none are missed', async () => {
  const screen = await render(<DoorToDoorTimeline itinerary={itinerary} {...actions} />);
  const stop = screen.getByText('Charles de Gaulle');
  await expect.element(stop).not.toBeVisible();
  await screen.getByRole('button', { name: '1 arrêt' }).click();
  await expect.element(stop).toBeVisible();

  await expect.element(screen.getByText('Sans arrêt')).toBeVisible();
  const legs = itinerary.legs.map((leg) => leg.rebuild({ type: 'CAR' }));
  await screen.rerender(<DoorToDoorTimeline itinerary={itinerary.rebuild({ legs })} {...actions} />);
  await expect.element(screen.getByText('Sans arrêt')).not.toBeInTheDocument();
});

test('disruptions of a ride are counted before what the backend says about it', async () => {
  const legs = itinerary.legs.map((leg) => leg.rebuild({ semanticLabel: 'Une heure vingt-neuf de train' }));
  const { container } = await render(<DoorToDoorTimeline itinerary={itinerary.rebuild({ legs })} {...actions} />);
  expect(heard(container)).toContain('2 perturbations sur ce trajet. Une heure vingt-neuf de train');
});
