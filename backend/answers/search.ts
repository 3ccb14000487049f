import { ItineraryLongDistance, ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import {
  BestPriceByDay,
  LongItineraryProposals,
  PaginationDescription,
  PaginationInformation,
} from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import {
  ProposalsExplanation,
  ProposalsSortExplanation,
} from '#/sdk_model/itinerary_results/proposals_sort_explanation';
import type { Answers, Call } from '../app';
import { Labels } from '../labels';
import { fare, isSoldOut } from '../railway/fares';
import { instant, type Journey, journeys } from '../railway/journeys';
import { stationById } from '../railway/timetable';
import { Refusal } from '../refusal';
import type { Search } from '../state';
import { proposalOf } from './proposal';

const pageSize = 6;
const today = () => Temporal.Now.plainDateISO('Europe/Paris');

export const search: Answers = {
  itineraries({ body, state, language }) {
    const { origin, destination } = body.mainJourney;
    const outward = body.schedule.outward.date.withTimeZone('Europe/Paris');
    const search: Search = {
      origin: origin?.id ?? '',
      destination: destination?.id ?? '',
      day: outward.toPlainDate().toString(),
      from: outward.hour * 60 + outward.minute,
      passengers: Math.max(1, body.passengers.length),
      coaches: !body.trainExpected,
      shown: { day: outward.toPlainDate().toString(), first: 0, last: -1 },
    };
    const all = journeysOf(search, search.day);
    const first = all.findIndex(({ departure }) => departure >= search.from);
    const start = first < 0 ? Math.max(0, all.length - pageSize) : first;
    state.data.searches[body.itineraryId] = search;
    return page({ state, language }, search, search.day, start, start + pageSize);
  },

  moreItineraries({ body, state, language }) {
    const search = state.data.searches[body.itineraryId];
    if (!search) throw new Refusal(404, { type: '/itinerary/unknown-search' });
    const { day, first, last } = search.shown;
    const here = journeysOf(search, day);
    if (body.next && last + 1 < here.length)
      return page({ state, language }, search, day, last + 1, last + 1 + pageSize);
    if (!body.next && first > 0) return page({ state, language }, search, day, Math.max(0, first - pageSize), first);
    const other = Temporal.PlainDate.from(day)
      .add({ days: body.next ? 1 : -1 })
      .toString();
    const end = body.next ? pageSize : journeysOf(search, other).length;
    return page({ state, language }, search, other, Math.max(0, end - pageSize), end);
  },
};

function journeysOf({ origin, destination, coaches }: Search, day: string): Journey[] {
  const [from, to] = [stationById(origin), stationById(destination)];
  if (!from || !to) throw new Refusal(400, { type: '/itinerary/unknown-station', title: 'Gare inconnue' });
  return journeys(Temporal.PlainDate.from(day), from, to, coaches);
}

/** The journeys from `start` to `end` of a day's list, and what stands around them. */
function page(
  { state, language }: Pick<Call, 'state' | 'language'>,
  search: Search,
  day: string,
  start: number,
  end: number,
): ItineraryOutput {
  const labels = new Labels(language);
  const all = journeysOf(search, day);
  const shown = all.slice(start, end);
  search.shown = { day, first: start, last: start + shown.length - 1 };
  state.save();

  const noTrain = { title: '', sections: [] };
  const cheapest = cheapestOf(shown);
  const date = Temporal.PlainDate.from(day);
  const proposals = new LongItineraryProposals({
    bestPriceLabel: cheapest === undefined ? undefined : labels.price(cheapest * search.passengers),
    bestPrices: [-3, -2, -1, 0, 1, 2, 3].map((offset) => {
      const other = date.add({ days: offset });
      const price = cheapestOf(journeysOf(search, other.toString()));
      return new BestPriceByDay({
        bestPriceDateTime: instant(other, 0),
        departureDay: offset === 0,
        label: labels.shortDay(instant(other, 0)),
        priceLabel: price === undefined ? undefined : labels.price(price * search.passengers),
      });
    }),
    messages: [],
    pagination: new PaginationInformation({
      next: new PaginationDescription({
        changeDay: end >= all.length,
        label: labels.say(end >= all.length ? nextDay : later),
      }),
      previous:
        start === 0 && day <= today().toString()
          ? undefined
          : new PaginationDescription({ changeDay: start === 0, label: labels.say(start === 0 ? dayBefore : earlier) }),
    }),
    proposals: shown.map((journey) => proposalOf(journey, search.passengers, labels)),
    proposalsExpirationDate: Temporal.Now.zonedDateTimeISO('UTC').add({ minutes: 30 }),
    proposalsSortExplanation: new ProposalsSortExplanation({
      clickableMessage: '',
      explanation: new ProposalsExplanation(noTrain),
      message: '',
    }),
    warnings: [],
  });
  return new ItineraryOutput({
    longDistance: new ItineraryLongDistance({ informationBanners: [], proposals, status: 'RESULTS' }),
  });
}

function cheapestOf(all: readonly Journey[]): number | undefined {
  const prices = all.filter((journey) => !isSoldOut(journey)).map((journey) => fare(journey, today()));
  return prices.length ? Math.min(...prices) : undefined;
}

const later = {
  fr: 'Trains suivants',
  en: 'Later trains',
  de: 'Spätere Züge',
  es: 'Trenes posteriores',
  it: 'Treni successivi',
  nl: 'Latere treinen',
};
const earlier = {
  fr: 'Trains précédents',
  en: 'Earlier trains',
  de: 'Frühere Züge',
  es: 'Trenes anteriores',
  it: 'Treni precedenti',
  nl: 'Eerdere treinen',
};
const nextDay = {
  fr: 'Jour suivant',
  en: 'Next day',
  de: 'Nächster Tag',
  es: 'Día siguiente',
  it: 'Giorno successivo',
  nl: 'Volgende dag',
};
const dayBefore = {
  fr: 'Jour précédent',
  en: 'Day before',
  de: 'Vorheriger Tag',
  es: 'Día anterior',
  it: 'Giorno precedente',
  nl: 'Vorige dag',
};
