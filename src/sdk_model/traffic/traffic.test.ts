import { describe, expect, test } from 'vitest';
import { PreviewFavoriteStationBoards } from '#/sdk_model/home/favourites_previews';
import { UrbanDestinationsBoards } from './station_boards_result';
import { TrafficInfoEventBloc } from './traffic_info_output';
import { MessageByLine } from './traffic_messages';
import { Line } from './transit_lines';
import { DetailShortItineraryStop } from './vehicle_details';

describe('a line', () => {
  test.each([
    [{ mode: 'RAPID_TRANSIT', name: 'B', network: 'RER' }, 'Corlina B', 'RER B'],
    [{ mode: 'corlina', name: 'B', network: 'RER' }, 'Corlina B', 'B'],
    [{ mode: 'Métro', name: '14' }, 'Métro 14', '14'],
    [{ mode: 'METRO' }, 'Métro', ''],
    [{ mode: 'TRAMWAY', name: 'T3a' }, 'Tramway T3a', 'T3a'],
  ])('%o is "%s", and "%s" among its neighbours', (fields, longName, title) => {
    const line = new Line({ id: 'l', ...fields });
    expect([line.longName, line.title]).toEqual([longName, title]);
  });

  test.each([
    ['Métro', 'M14', 'METRO', '14'],
    ['tramway', 'T3a', 'TRAMWAY', '3a'],
    ['Corlina', 'Mt', 'RAPID_TRANSIT', 'Mt'],
    ['Bus', '72', 'BUS', '72'],
  ])('of the group %s with the code %s has the mode %s and the name %s', (group, code, mode, name) => {
    const messages = MessageByLine.read({ line: code, lineIcon: '', lineLabel: '' });
    expect(messages.buildLineWithMode(group).write()).toEqual({ id: code, mode, name });
  });
});

describe('a stop', () => {
  const stopOf = (informationSegmentType: string) =>
    DetailShortItineraryStop.read({
      durationLabel: '',
      informationDisruptionLabel: { icon: '', message: '' },
      informationSegmentType,
      locationLabel: 'Dijon',
      platformLabel: '',
      semanticDurationLabel: '',
      semanticStopTypeLabel: '',
      timeLabel: '10:04',
    });

  const regular = { disruption: undefined, isBeforeEnd: false, isEndActive: false };
  test.each([
    ['START', { ...regular, place: 'START', isActive: false }],
    ['STOP_ACTIVE_SEGMENT', { ...regular, place: 'STOP', isActive: true }],
    ['END_BACK_TO_NORMAL', { ...regular, place: 'END', isActive: false }],
    ['STOP_ACTIVE_DISRUPTION_DELETED', { ...regular, place: 'STOP', isActive: true, disruption: 'DELETED' }],
    [
      'STOP_ACTIVE_BEFORE_END_ACTIVE_DISRUPTION_DIVERTED',
      { place: 'STOP', isActive: true, disruption: 'DIVERTED', isBeforeEnd: true, isEndActive: true },
    ],
    [
      'END_ACTIVE_BEFORE_END_DISRUPTION_DIVERTED',
      { place: 'END', isActive: true, disruption: 'DIVERTED', isBeforeEnd: true, isEndActive: false },
    ],
    ['start', undefined],
    ['START_DISRUPTION_MOVED', undefined],
  ])('of the type %s is %o', (type, segment) => {
    expect(stopOf(type).segment).toEqual(segment);
  });

  test('is intermediate between the first and the last', () => {
    const stops = [stopOf('START'), stopOf('STOP'), stopOf('END')];
    expect(stops.map((stop) => stop.isIntermediateStop(stops))).toEqual([false, true, false]);
  });
});

test('the works calendar is read whole and written as the backend writes it', () => {
  const works = {
    allLines: [{ iconId: 'metro_14', id: 'M14', label: '14', mode: 'METRO' }],
    items: [
      {
        lineMode: 'METRO',
        lines: [
          {
            calendar: [
              { date: '2026-03-01', events: [{ event_id: 'e-1', event_type: 'WORK', id: 'd-1', type: 'full_day' }] },
            ],
            events: [
              {
                description: {
                  effectivePeriods: [{ end: '2026-03-02T04:00:00.000Z', start: '2026-03-01T21:00:00.000Z' }],
                  message: '<p>Ligne fermée.</p>',
                  title: 'Travaux',
                  type: { accessibilityLabel: 'Travaux', icon: 'roadworks' },
                  updated: 'Hier',
                },
                id: 'e-1',
              },
            ],
            line: 'M14',
            lineIcon: 'metro_14',
            lineLabel: 'Métro 14',
          },
        ],
      },
    ],
  };
  expect(JSON.stringify(TrafficInfoEventBloc.read(works))).toBe(JSON.stringify(works));
});

test('a board opens on the favourite destination, else on the first that the backend names', () => {
  const board = (destination: object) => ({
    favoriteMetas: { ...destination, isDeparture: true, isMainLine: false },
    isFavorite: false,
  });
  const versailles = { destinationId: '87393009' };
  const boards = UrbanDestinationsBoards.read({
    boardByDestinations: { Versailles: board(versailles), Argenteuil: board({}), Massy: board(versailles) },
  });
  expect(boards.firstDestination).toBe('Versailles');
  expect(boards.destinationOf('87393009')).toBe('Versailles');
  expect(boards.destinationOf('1')).toBe(undefined);
});

test('a previewed favourite becomes a board without rows', () => {
  const preview = { isDeparture: false, isMainLine: true, stationId: 's-1', stationName: 'Dijon' };
  const favourite = PreviewFavoriteStationBoards.read(preview).toFavoriteStationBoard();
  expect(favourite.write()).toEqual({
    board: { favoriteMetas: { isDeparture: false, isMainLine: true, id: 's-1' }, isFavorite: true, items: [] },
    stationId: 's-1',
    stationName: 'Dijon',
  });
  expect(favourite.toStation().write()).toEqual({ id: 's-1', isFavorite: true, label: 'Dijon', lines: [] });
});
