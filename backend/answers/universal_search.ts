/*
 * Turns a typed sentence into a redirection for the app. Stations found in the text become an
 * itinerary request, which goes through the same search as a request from the form; request and
 * result travel back together. Without any station the app is sent to the path of the assistant
 * instead.
 */
import {
  Redirection,
  RedirectionSuccess,
  SearchFormRedirection,
  SimpleRedirection,
} from '#/sdk_model/home/redirection_success';
import { ItineraryRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { ItinerarySchedule, ItineraryScheduleOneWay } from '#/sdk_model/itinerary_request/itinerary_schedule';
import { ItineraryJourney } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { Place } from '#/sdk_model/places/places';
import type { Answers } from '../app';
import { type Station, stationById, stations } from '../railway/timetable';
import { plain } from './places';
import { search } from './search';

export const universalSearch: Answers = {
  /** Understands the names of one or two stations. The assistant has to deal with anything else. */
  async search({ body, ...call }) {
    const found = stationsIn(body.text ?? '');
    // A single name is taken as the destination. With two, the first is the origin and the second
    // the destination; further names are ignored.
    const destination = found[1] ?? found[0];
    if (!destination)
      return redirectionOf({ type: 'SIMPLE', simpleRedirection: new SimpleRedirection({ path: '/bot' }) });

    const lastSearched = call.state.data.stations[call.visitor['x-user-device-id']!] ?? [];
    // Stations searched before on this device come first, then two fixed ones, so an origin is
    // found on a new device too. Ids that stationById doesn't know drop out through the empty
    // list.
    const usual = [...lastSearched, 'PAR', 'LYO'].flatMap((id) => stationById(id) ?? []);
    const origin = found[1] ? found[0] : usual.find((station) => station !== destination);
    const request = new ItineraryRequest({
      forceDisplayResults: false,
      itineraryId: crypto.randomUUID(),
      mainJourney: new ItineraryJourney({ origin: origin && placeOf(origin), destination: placeOf(destination) }),
      passengers: [],
      pets: [],
      schedule: new ItinerarySchedule({ outward: new ItineraryScheduleOneWay({ date: call.state.now() }) }),
      strictMode: false,
      trainExpected: true,
      wishBike: false,
    });
    const itineraryOutput = await search.itineraries!({ ...call, body: request });
    return redirectionOf({
      type: 'SEARCH_FORM',
      searchFormRedirection: new SearchFormRedirection({ itineraryOutput, request }),
    });
  },
};

/** In the order in which the text names them. */
function stationsIn(text: string): Station[] {
  // The spaces at both ends and around each label let only whole words match: " lyon " is found in
  // " paris lyon " but not in " lyonnais ". Sorting by position then gives the order of the text.
  const words = ` ${plain(text).replace(/[^\p{L}\d]+/gu, ' ')} `;
  return stations
    .map((station) => ({ station, at: words.indexOf(` ${plain(station.label)} `) }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at)
    .map(({ station }) => station);
}

const placeOf = ({ id, label }: Station) => new Place({ codes: [], geolocation: false, id, label });

const redirectionOf = (redirection: Omit<ConstructorParameters<typeof Redirection>[0], 'delay' | 'id'>) =>
  new RedirectionSuccess({ redirection: new Redirection({ delay: 0, id: crypto.randomUUID(), ...redirection }) });
