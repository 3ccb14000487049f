import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { heard } from './heard';
import { JourneyTimetable } from './journey_timetable';
import { endsOfTrip } from './journey_values';
import { disturbedTrip } from './sample_trips';

test('what a disruption changes is said in place of what was planned', async () => {
  const { container } = await render(<JourneyTimetable {...endsOfTrip(disturbedTrip)} />);
  expect(heard(container)).toBe(
    'Départ : 08:10, Ancien horaire Départ à 7 heures 58 Paris Gare de Lyon ' +
      'Train supprimé, Arrivée : Arrivée à 9 heures 56 Lyon Part-Dieu',
  );
});
