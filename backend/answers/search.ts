/*
 * Answers a travel search with a first page of proposals, and later requests with the pages before
 * or after it. A request is first turned into a search record, which is kept in the state under a
 * key made of itinerary id, direction and means of transport. The paging answer finds the record
 * by that same key, so the search has to come first. Both go through the journeys of a day and
 * then through the page builder, which moves the record's shown range along. Paging therefore
 * starts from what was last shown, not from anything the request says.
 */
import type { ItineraryRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { FixedRequestDate } from '#/sdk_model/itinerary_request/itinerary_schedule';
import {
  ItineraryLongDistance,
  ItineraryOutput,
  ItineraryShortDistance,
} from '#/sdk_model/itinerary_results/itinerary_search_output';
import { ShortItineraries } from '#/sdk_model/itinerary_results/short_itineraries';
import type { Answers } from '../app';
import { instant } from '../railway/journeys';
import { travelsById } from '../railway/travels';
import { Refusal } from '../refusal';
import type { Search } from '../state';
import { travelersOf } from '../travelers';
import { bikePanelsFor } from './bikes';
import { type Ask, dayAfter, journeysOn } from './search_day';
import { pageSize, proposalsFrom } from './search_page';
import { travelerOptionsFor } from './traveler_options';
import { meetTrouble, spoilsAnswer } from './trouble';

export const search: Answers = {
  async itineraries({ body, ...call }) {
    const ends = [body.mainJourney.origin?.id, body.mainJourney.destination?.id];
    await meetTrouble(ends, call);
    if (body.branch === 'PLAN') return doorToDoor();
    const search = searchFor(body);
    // This search is a copy that is never put into the state, so paging cannot go on from it.
    if (ends.some(spoilsAnswer)) return spoiled(firstPage({ ...search, origin: 'PAR', destination: 'LYO' }, call));
    // Without travellers nothing is stored yet. The app gets the questions to ask and has to
    // search again with the answers.
    if (!search.travelers.length) return outputOf({ status: 'TRAVELERS', ...questionsFor(call) });

    const { data } = call.state;
    const device = call.visitor['x-user-device-id']!;
    // A set keeps the order in which things are added, so the stations just searched move to the
    // front and appear once. With A, B, C stored, a search from C to D leaves C, D, A, B.
    const stations = new Set([search.origin, search.destination, ...(data.stations[device] ?? [])]);
    data.stations[device] = [...stations].slice(0, 6);
    // The record goes into the state before the first page is built, because building the page
    // changes its shown range and saves the state. The same object is passed on, so that change is
    // stored too.
    data.searches[keyOf(body.itineraryId, !search.outward, body.trainExpected)] = search;
    return firstPage(search, call);
  },

  moreItineraries({ body: { itineraryId, next, outward, trainExpected }, ...call }) {
    const search = call.state.data.searches[keyOf(itineraryId, outward, trainExpected)];
    if (!search) throw new Refusal(404, { type: '/itinerary/unknown-search' });
    const { day, first, last } = search.shown;
    const here = journeysOn(day, search, call);
    // The last place is inclusive, so the next page starts one after it. With 20 journeys and
    // places 0 to 5 shown, it starts at 6.
    if (next && last + 1 < here.all.length) return outputOf(proposalsFrom(last + 1, here, search, call));
    // The fifth argument ends the page just before what is already shown. With first at 4 and
    // start at 0 the page would begin at -2, is raised to 0 and holds places 0 to 3.
    if (!next && first > here.start) return outputOf(proposalsFrom(first - pageSize, here, search, call, first));
    const there = journeysOn(dayAfter(day, next ? 1 : -1), search, call);
    // Going forward enters the next day at its first journey that can be taken, going back enters
    // the day before at its last six. On a day with fewer than six the start is negative, which
    // the page builder raises.
    return outputOf(proposalsFrom(next ? there.start : there.all.length - pageSize, there, search, call));
  },
};

/** Each direction and means of transport goes its own way through the days. */
export const keyOf = (itineraryId: string, isOutward: boolean, isTrain: boolean): string =>
  [itineraryId, isOutward ? 'outward' : 'inward', isTrain ? 'train' : 'coach'].join(' ');

/** The way back starts where the one there has ended, whatever stations the request names. */
function searchFor({ mainJourney, schedule, selectedOutwardId, ...body }: ItineraryRequest): Search {
  // An unknown id leaves this undefined, and the request is then handled like a search for the way
  // there.
  const there = selectedOutwardId ? travelsById(selectedOutwardId)?.[0]?.journey.rides : undefined;
  // The inward wish counts only when the outward travel was found. If the schedule has none, the
  // outward wish is used for the way back as well.
  const wish = (there && schedule.inward) || schedule.outward;
  // Day and minutes must both be read on the Paris clock. A wish for 22:30 UTC in July becomes day
  // plus one and minute 30.
  const date = wish.date.withTimeZone('Europe/Paris');
  const day = date.toPlainDate().toString();
  // The shown range starts with its last place before its first, which means nothing has been
  // shown. The first page then replaces it and is not merged with it.
  return {
    origin: there ? there.at(-1)!.to.station.id : (mainJourney.origin?.id ?? ''),
    destination: there ? there[0].from.station.id : (mainJourney.destination?.id ?? ''),
    outward: there && selectedOutwardId,
    day,
    time: date.hour * 60 + date.minute,
    isArrival: wish.arrivalAt ?? false,
    travelers: travelersOf(body.passengers, body.pets),
    coaches: !body.trainExpected,
    filters: {
      direct: body.directJourney ?? false,
      via: mainJourney.via?.id,
      transporters: body.transporterLabels ?? [],
    },
    shown: { day, first: 0, last: -1 },
  };
}

type Answered = Partial<ConstructorParameters<typeof ItineraryLongDistance>[0]>;

/**
 * The given values are spread last, so a status such as TRAVELERS replaces the default one.
 */
const outputOf = (answered: Answered) =>
  new ItineraryOutput({
    longDistance: new ItineraryLongDistance({ informationBanners: [], status: 'RESULTS', ...answered }),
  });

/** What the app needs to ask who travels, and with which bikes. */
const questionsFor = (call: Ask) => ({
  bikePanelInformations: bikePanelsFor(call.labels),
  travelerOptions: travelerOptionsFor(call),
});

/** There are no journeys from door to door yet. */
const doorToDoor = () =>
  new ItineraryOutput({
    shortDistance: new ItineraryShortDistance({
      results: new ShortItineraries({
        allowNextResults: false,
        informationBanners: [],
        itineraries: [],
        nextResultsDate: Temporal.Now.zonedDateTimeISO(),
      }),
    }),
  });

/** From the journey on that fits the wish. When nothing leaves any more on that day, the next one is shown. */
function firstPage(search: Search, call: Ask): ItineraryOutput {
  const { day, time, isArrival, outward } = search;
  const questions = questionsFor(call);
  const found = journeysOn(day, search, call);
  // A day with no journeys at all is not skipped: it is answered as an empty page. Only a day
  // whose journeys have all become too early moves on to the next.
  if (found.all.length && found.start === found.all.length) {
    const next = journeysOn(dayAfter(day, 1), search, call);
    const outwardDate = instant(Temporal.PlainDate.from(next.day), 0);
    // The way back gets no fixed date, since the field corrects the outward one only.
    const fixedRequestDate = outward ? undefined : new FixedRequestDate({ outwardDate });
    return outputOf({ ...proposalsFrom(0, next, search, call), fixedRequestDate, ...questions });
  }
  // For an arrival wish this is the first journey that comes in too late, for a departure wish the
  // first that leaves in time. It is -1 when there is none.
  const place = found.all.findIndex(({ departure, arrival }) => (isArrival ? arrival > time : departure >= time));
  const end = place < 0 ? found.all.length : place;
  // An arrival wish shows the six journeys before the first late one: if that is at place 9, the
  // page starts at 3. A departure wish would start at 9 itself. When no place is found, the last
  // six of the day are shown.
  const start = isArrival || place < 0 ? end - pageSize : end;
  return outputOf({ ...proposalsFrom(start, found, search, call), ...questions });
}

/** Takes from each proposal what the app cannot do without. */
function spoiled(output: ItineraryOutput): ItineraryOutput {
  // The property is removed from the finished objects in place, so the output passed in is the one
  // returned.
  for (const proposal of output.longDistance?.proposals?.proposals ?? []) Reflect.deleteProperty(proposal, 'status');
  return output;
}
