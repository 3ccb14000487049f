/*
 * Works out which journeys a search finds on one day and from which of them on they can be taken.
 * It loads the day's journeys between two stations, narrows them by the wished filters and then
 * looks for the first one after the earliest possible moment. Paging relies on the places in the
 * filtered list, so the same day and search must lead to the same list for a stored range to stay
 * valid. The state is only read here, for the current time.
 */
import { OutputWarning } from '#/sdk_model/common/messages';
import type { Call } from '../app';
import type { Texts } from '../labels';
import { instant, type Journey, journeys, type Ride } from '../railway/journeys';
import { stationById } from '../railway/timetable';
import { travelsById } from '../railway/travels';
import { Refusal } from '../refusal';
import type { Search } from '../state';

export type Ask = Pick<Call, 'labels' | 'session' | 'state'>;

export interface Day {
  /**
   * The day is an ISO date, so two of them can be compared and sorted as text.
   */
  readonly day: string;
  readonly all: readonly Journey[];
  /** The place of the first journey that can still be taken. */
  readonly start: number;
  /** From when on journeys can be taken at all. */
  readonly earliest: Temporal.ZonedDateTime;
  readonly warnings: readonly OutputWarning[];
}

/**
 * Negative numbers go back. The step follows the calendar, so one day after 31 December is 1
 * January of the next year.
 */
export const dayAfter = (day: string, days: number): string => Temporal.PlainDate.from(day).add({ days }).toString();

/** The journeys of a day. A filter that none of them passes is dropped, and the passenger told so. */
export function journeysOn(day: string, search: Search, { labels: { texts }, state }: Ask): Day {
  const { origin, destination, coaches, outward, filters } = search;
  const [from, to] = [stationById(origin), stationById(destination)];
  if (!from || !to) throw new Refusal(400, { type: '/itinerary/unknown-station' });

  let all = journeys(Temporal.PlainDate.from(day), from, to, coaches);
  const warnings: OutputWarning[] = [];
  // Filters work one after the other, each on what the ones before have left. If direct keeps 5 of
  // 14 journeys and none of those 5 passes via, the 5 stay with a warning, even when a journey
  // with a change would have passed via.
  const keep = (name: keyof Texts['filters'], passes: (journey: Journey) => boolean) => {
    const kept = all.filter(passes);
    if (kept.length) all = kept;
    else {
      const type = `/itinerary/warning/${name}-filter-not-applicable`;
      warnings.push(new OutputWarning({ description: texts.filters[name], severity: 'NORMAL', type }));
    }
  };
  const { direct, via, transporters } = filters;
  if (direct) keep('direct-journey', ({ rides }) => rides.length === 1);
  if (via) keep('via', ({ rides }) => rides.some((ride) => passes(ride, via)));
  if (transporters.length) {
    // Transporters are compared by their label in the language of the call. The page offers the
    // same labels as filters, so both must come from the same texts.
    keep('transporters', ({ rides }) => rides.every(({ train }) => transporters.includes(texts.trains[train.mode])));
  }

  const there = outward ? travelsById(outward)?.[0]?.journey : undefined;
  // The way back cannot begin before the outward journey has arrived. For the way there the limit
  // is the current time.
  const earliest = there ? instant(there.day, there.arrival) : state.now();
  // A journey leaving exactly at the limit no longer counts. Those after the first match are taken
  // to be possible as well, which relies on the list being in order of departure.
  const start = all.findIndex(
    (journey) => Temporal.ZonedDateTime.compare(instant(journey.day, journey.departure), earliest) > 0,
  );
  // When none can be taken, start is the length of the list, so a slice from there is empty.
  return { day, all, start: start < 0 ? all.length : start, earliest, warnings };
}

/**
 * The stations where the ride begins and ends count too: with calls A, B, C, D and a ride from B
 * to D, the stations B, C and D pass. The calls are found by identity, so both ends must be the
 * very objects in the train's list.
 */
const passes = ({ train: { calls }, from, to }: Ride, stationId: string) =>
  calls.slice(calls.indexOf(from), calls.indexOf(to) + 1).some(({ station }) => station.id === stationId);
