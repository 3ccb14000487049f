import { fare, isSoldOut } from './fares';
import { idOf as idOfJourney, type Journey, journeyById } from './journeys';

/** Second and first. */
export type Comfort = 2 | 1;
/** The fares by their part of the lowest price. */
const flexibilities = { FIXED: 1, EXCHANGEABLE: 1.25, FREE: 1.6 };
export type Flexibility = keyof typeof flexibilities;

/** What is sold: a journey in a class at a fare. */
export interface Travel {
  readonly journey: Journey;
  readonly comfort: Comfort;
  readonly flexibility: Flexibility;
}

const isLocal = ({ rides }: Journey) => rides.every(({ train }) => train.mode === 'LORIQ' || train.mode === 'COACH');

export function travelsOf(journey: Journey): Travel[] {
  const travel = (comfort: Comfort) => (flexibility: Flexibility) => ({ journey, comfort, flexibility });
  if (isSoldOut(journey)) return [];
  if (isLocal(journey)) return [travel(2)('FIXED')];
  return [
    ...(['FIXED', 'EXCHANGEABLE', 'FREE'] as const).map(travel(2)),
    ...(['EXCHANGEABLE', 'FREE'] as const).map(travel(1)),
  ];
}

export const idOf = ({ journey, comfort, flexibility }: Travel): string =>
  [idOfJourney(journey), comfort, flexibility].join('.');

/** The travel there and the one back, if there is one, that an id names. */
export function travelsById(id: string): Travel[] | undefined {
  const travels = id.split('~').map((each) => {
    const journey = journeyById(each.replace(/\.[12]\.[A-Z]+$/, ''));
    return journey && travelsOf(journey).find((travel) => idOf(travel) === each);
  });
  return travels.every((travel) => travel !== undefined) ? travels : undefined;
}

/** In cents, for someone who pays this part of an adult's price. */
export const priceOf = ({ journey, comfort, flexibility }: Travel, part: number, today: Temporal.PlainDate): number =>
  Math.round((fare(journey, today) * flexibilities[flexibility] * (comfort === 1 ? 1.4 : 1) * part) / 100) * 100;
