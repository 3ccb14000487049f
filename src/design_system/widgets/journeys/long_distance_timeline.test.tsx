import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { heard } from './heard';
import { LongDistanceTimeline } from './long_distance_timeline';
import { cancelledTrain, timeline } from './sample_trips';

test('delays, cancellations and changed stations are said before the station, and the old times after the new', async () => {
  const { container } = await render(
    <>
      <LongDistanceTimeline timeline={timeline} />
      <LongDistanceTimeline timeline={cancelledTrain} />
    </>,
  );
  const rows = Array.from(container.querySelectorAll('li'), heard);
  expect(rows.filter((row) => /Départ :|Arrivée :/.test(row))).toEqual([
    'Départ : 18:47, Ancien horaire 18:35 Rennes Voie 5 au lieu de la voie 3',
    'Arrivée : 20:16, Ancien horaire 20:04 Paris Montparnasse Hall 1 et 2',
    'Départ : 21:21 Paris Austerlitz',
    'Arrivée : 09:11 Attention, Les Arcs – Draguignan',
    'Train supprimé, Départ : 11:18 Saint-Étienne Châteaucreux',
    'Train supprimé, Arrivée : 12:04 Lyon Part-Dieu',
  ]);
});

test('a train leads to its details only for who can show them', async () => {
  const open = vi.fn();
  const screen = await render(<LongDistanceTimeline timeline={timeline} />);
  const details = screen.getByRole('button', { name: 'Détail du trajet' });
  await expect.element(details).not.toBeInTheDocument();
  await screen.rerender(<LongDistanceTimeline timeline={timeline} onVehicleDetailsPress={open} />);
  await details.click();
  const { vehicleDetails, composition } = timeline.steps[0]!.train!.tripIv!;
  expect(open).toHaveBeenCalledExactlyOnceWith(vehicleDetails, composition);
});
