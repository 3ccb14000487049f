/*
 * Checks favourite places, station search by position and free-text search through the app's own
 * SDKs. A backend is connected anew before each test, so that none relies on what another has
 * stored. Changes are made through one SDK and mostly observed through another, which shows that
 * both see the same data.
 */
import { beforeEach, expect, test } from 'vitest';
import { autocompleteSdk } from '#/sdk/autocomplete_sdk';
import { favoritePlacesSdk } from '#/sdk/favorite_places_sdk';
import { universalSearchSdk } from '#/sdk/universal_search_sdk';
import { FavoritePlace, FavoritePlaceRequest, FavoritePlaceUpdateRequest } from '#/sdk_model/places/favourite_places';
import { Place } from '#/sdk_model/places/places';
import { connectBackend } from '#test/backend';
import { search } from '#test/customer';

beforeEach(() => void connectBackend());

test('favourite places are kept, and stand among the suggestions', async () => {
  const place = new Place({ codes: [], geolocation: false, id: 'REN', label: 'Rennes' });
  const home = new FavoritePlace({ label: 'Maison', place, type: 'HOME' });
  // Reads the favourites by way of the suggestions, not from the answers to the changes
  // themselves.
  const suggested = async () => (await autocompleteSdk().suggestions('ORIGIN')).response?.favoritePlaces;

  await favoritePlacesSdk().addFavoritePlaces(new FavoritePlaceRequest({ places: [home] }));
  expect(await suggested()).toEqual([home]);
  const favoritePlace = home.rebuild({ label: 'Chez moi' });
  // The outer label is the old name, by which the place is found; the new one is inside
  // favoritePlace. The deletion below must therefore use "Chez moi".
  await favoritePlacesSdk().editFavoritePlace(new FavoritePlaceUpdateRequest({ favoritePlace, label: 'Maison' }));
  expect(await suggested()).toEqual([favoritePlace]);
  await favoritePlacesSdk().deleteFavoritePlace({ label: 'Chez moi' });
  expect(await suggested()).toEqual([]);
});

test('who starts from their position starts from the station next to it', async () => {
  const { response } = await search({ from: '48.1;-1.7', to: 'PAR' });
  const [first] = response!.longDistance!.proposals!.proposals;
  expect(first!.departure.originStationLabel).toBe('Rennes');
  const { recentSearches } = (await autocompleteSdk().suggestions('ORIGIN')).response!;
  // The search is remembered under the station that was found, REN, and not under the position
  // that was sent.
  expect(recentSearches.map(({ id }) => id)).toEqual(['REN', 'PAR']);
});

test.each([
  ['Un train de Rennes à Saint-Étienne, vendredi', ['REN', 'STE']],
  ['trains vers paris', ['LYO', 'PAR']],
  ['Où est mon billet ?', undefined],
])('"%s" leads to a search or to the assistant', async (text, ends) => {
  const { redirection } = (await universalSearchSdk().search({ text })).response!;
  const { origin, destination } = redirection.searchFormRedirection?.request.mainJourney ?? {};
  // Without a redirection to the search form origin is undefined, and so is the whole expression,
  // which matches the row that leads to the assistant.
  expect(origin && [origin.id, destination?.id]).toEqual(ends);
  expect(redirection.simpleRedirection?.path).toBe(ends ? undefined : '/bot');
});
