import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { loadTexts } from '#/i18n';
import { departureTime, searchSummary } from './dates';

beforeAll(() => loadTexts('fr'));
afterEach(() => vi.useRealTimers());

const at = (time: string) => Temporal.PlainDateTime.from(time).toZonedDateTime('Europe/Paris');

test('a time to leave is told by its day, and is now once it is there', () => {
  vi.useFakeTimers({ now: at('2025-05-12T08:30:20').epochMilliseconds });
  const times = ['2025-05-11T23:00', '2025-05-12T08:30:50', '2025-05-12T08:31', '2025-05-13T08:30', '2025-05-14T08:30'];
  expect(times.map((time) => departureTime(at(time)))).toEqual([
    'Maintenant',
    'Maintenant',
    "Aujourd'hui 08:31",
    'Demain 08:30',
    'mer. 14 mai 08:30',
  ]);
});

test('a search is summed up in two lines', () => {
  const time = at('2025-05-12T08:05');
  expect(searchSummary({ time, place: 'Lyon' })).toEqual({
    title: 'Aller : Lyon',
    subtitle: 'Lundi 12 mai, à partir de 08:05',
  });
  expect(searchSummary({ time, place: 'Rennes', leg: 'inward', isArrival: true })).toEqual({
    title: 'Retour : Rennes',
    subtitle: 'Lundi 12 mai, arrivée à 08:05',
  });
});
