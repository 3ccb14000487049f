import { IconId } from '#/sdk_model/common/icons_and_links';
import { TransporterCode } from '#/sdk_model/itinerary_results/proposal_segments';
import { AutocompleteGroup, AutocompleteResult } from '#/sdk_model/places/autocomplete_request_and_results';
import { Highlight, HighlightedPlace, PlaceType } from '#/sdk_model/places/places';
import type { Answers } from '../app';
import { Labels } from '../labels';
import { type Station, stations } from '../railway/timetable';

/** As a passenger may type it: without accents, case and marks. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[-'’]/g, ' ').toLowerCase();

export const places: Answers = {
  findSearchPlaces({ body: { searchTerm }, language }) {
    const term = plain(searchTerm.trim());
    const found = stations
      .map((station) => ({ station, at: plain(station.label).indexOf(term) }))
      .filter(({ at }) => term && at >= 0)
      .sort((a, b) => a.at - b.at || a.station.label.localeCompare(b.station.label));
    const type = new PlaceType({
      iconId: new IconId({ iconGroup: 'Mobility', iconName: 'station' }),
      label: new Labels(language).say({
        fr: 'Gare',
        en: 'Station',
        de: 'Bahnhof',
        es: 'Estación',
        it: 'Stazione',
        nl: 'Station',
      }),
    });
    const transportPlaces = found.map(
      ({ station, at }) =>
        new HighlightedPlace({
          codes: codesOf(station),
          highlight: [new Highlight({ start: at, end: at + term.length })],
          id: station.id,
          label: station.label,
          lines: [],
          linesIcons: [],
          type,
        }),
    );
    return new AutocompleteResult({ places: new AutocompleteGroup({ addresses: [], pois: [], transportPlaces }) });
  },
};

export const codesOf = ({ id }: Station) => [new TransporterCode({ type: 'KORDEL', value: `FR${id}` })];
