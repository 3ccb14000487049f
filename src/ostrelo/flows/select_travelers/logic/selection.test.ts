/*
 * Checks the rules for choosing travellers: what prevents a search, whom the choice begins with,
 * which company code goes along and how a changed traveller is replaced. It also covers when
 * railway staff have to sign in again. The cases share one set of sample options, which `paramsOf`
 * puts beneath the criteria of each case.
 */
import { describe, expect, it, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { isPomviExpired } from '#/ostrelo/shared/travelers/account_owner';
import { sampleTravelerOptions as options } from '#/ostrelo/shared/travelers/sample_traveler_options';
import type { User } from '#/sdk/user_sdk';
import { Pomvi } from '#/sdk_model/account/staff_travel_account';
import { Place } from '#/sdk_model/places/places';
import { findProblem, replaceTraveler, startOf } from './selection';

// Has to finish before the tests, which look for French words in the messages.
await loadTexts('fr');
const place = new Place({ codes: [], geolocation: false, id: 'REN', label: 'Rennes' }).toAutocompletePlace();
const [lea, robin] = options.travelers;
const pet = options.pets[0]!;
/**
 * The criteria come last, so a case can override even the sample options.
 */
const paramsOf = (criteria: ConstructorParameters<typeof SearchTripParams>[0]) =>
  new SearchTripParams({ cachedTravelerOptions: options, ...criteria });

// Each row gets past one more check than the row before. At the limit of two pets per traveller,
// three pets with Léa alone are too many (3 > 2), while two are allowed.
test.each([
  [{}, 'origine'],
  [{ origin: place }, 'destination'],
  [{ origin: place, destination: place }, 'ajouter un voyageur'],
  [{ origin: place, destination: place, selectedTravelers: [lea!], selectedPets: [pet, pet, pet] }, 'deux billets'],
  [{ origin: place, destination: place, selectedTravelers: [lea!], selectedPets: [pet, pet] }, undefined],
])('what keeps a search from starting, case %#', (criteria, problem) => {
  const message = findProblem(paramsOf(criteria))?.message;
  if (problem) expect(message).toContain(problem);
  else expect(message).toBeUndefined();
});

describe('the choice', () => {
  it('begins with whom the backend expects, unless somebody is chosen', () => {
    expect(startOf(paramsOf({})).selectedTravelers).toEqual([options.initialTraveler]);
    expect(startOf(paramsOf({ selectedTravelers: [lea!, robin!] })).selectedTravelers).toEqual([lea, robin]);
  });

  it.each([
    [{}, 'ENTREPRISE'],
    [{ fceCode: 'AUTRE' }, 'AUTRE'],
    [{ accountFceCodeEnabled: false }, undefined],
  ])('with %o takes the code %s along', (criteria, code) => {
    // A code of the search itself beats the account's `ENTREPRISE`; with the account's code
    // switched off and none in the search, nothing is left.
    expect(startOf(paramsOf(criteria)).fceCode).toBe(code);
  });

  it('changes somebody also among those who can be chosen again', () => {
    const changed = lea!.rebuild({ typology: 'SENIOR' });
    const { selectedTravelers, cachedTravelerOptions } = replaceTraveler(
      paramsOf({ selectedTravelers: [robin!, lea!] }),
      lea!,
      changed,
    );
    // The replacement keeps its position in both lists: second among the chosen, first among the
    // account's travellers.
    expect(selectedTravelers).toEqual([robin, changed]);
    expect(cachedTravelerOptions?.travelers).toEqual([changed, robin]);
  });
});

const inHours = (hours: number) => Temporal.Now.zonedDateTimeISO().add({ hours });
// Without an expiry time, the kind of staff decides: an agent has to sign in again, a recipient
// doesn't. With one, only the time counts, whatever the kind.
test.each([
  ['AGENT', undefined, true],
  ['RECIPIENT', undefined, false],
  ['AGENT', inHours(1), false],
  ['RECIPIENT', inHours(-1), true],
] as const)(
  'staff of the kind %s, signed in until %s, have to do so again: %s',
  (type, lastTokenExpiresAt, isExpired) => {
    const user = { account: {}, pomvi: new Pomvi({ dprCounter: 0, type, lastTokenExpiresAt }) } as User;
    expect(isPomviExpired(user)).toBe(isExpired);
    // Without an account nobody is asked to sign in again, even in the rows that are otherwise
    // expired.
    expect(isPomviExpired({ ...user, account: undefined })).toBe(false);
  },
);
