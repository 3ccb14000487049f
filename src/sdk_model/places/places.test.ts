import { describe, expect, test } from 'vitest';
import { FavoritePlace } from './favourite_places';
import { HighlightedPlace, Place, RecentSearchPlace } from './places';

const codes = [{ type: 'kordel', value: 'a' }, { type: 'KORDEL', value: 'FRLYS' }, { type: 'KORDEL' }];
const type = { iconId: { iconGroup: 'Mobility', iconName: 'station' }, label: 'Gare' };
const found = { codes, id: 'LYS', label: 'Lyon Part-Dieu', type };
const place = { codes, geolocation: true, id: 'LYS', label: 'Lyon Part-Dieu' };

describe('a chosen place', () => {
  const chosen = { codes: [], geolocation: false, id: 'LYS', isEditable: true, label: 'Lyon Part-Dieu' };
  test.each([
    [
      'a result',
      HighlightedPlace.read({ ...found, city: 'Lyon' }),
      { city: 'Lyon', kordelCode: 'FRLYS', place: chosen },
    ],
    [
      'a recent search',
      RecentSearchPlace.read({ ...found, administration: { city: 'Lyon' } }),
      { city: 'Lyon', kordelCode: 'FRLYS', place: chosen },
    ],
    ['a recent search without codes', RecentSearchPlace.read({ ...found, codes: null }), { place: chosen }],
    [
      'a favourite',
      FavoritePlace.read({ label: 'Maison', place, type: 'HOME' }),
      { place: { ...chosen, favoriteType: 'HOME', geolocation: true } },
    ],
    ['a place', Place.read(place), { kordelCode: 'FRLYS', place }],
  ])('can come from %s', (_, source, json) => {
    expect(source.toAutocompletePlace().write()).toEqual(json);
  });
});

test.each([
  ['GOOGLE_ADDRESS12', true],
  ['google_address12', false],
  ['1GOOGLE_ADDRESS', false],
])('the place %s is an address from outside: %s', (id, isOutside) => {
  expect(Place.read({ ...place, id }).isGoogleAddress).toBe(isOutside);
});
