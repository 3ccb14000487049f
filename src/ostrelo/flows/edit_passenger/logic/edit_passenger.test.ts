/*
 * Exercises the passenger form's cubit without any UI: each test builds one through `edit`, calls
 * its methods and reads the state that follows. Two views of that state matter. `state.traveler`
 * holds the details as entered, while `state.result` is what the search receives, with everything
 * dropped that the age doesn't allow. Several tests therefore check that a key is absent from the
 * result.
 */
import { describe, expect, it, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { sampleTravelerOptions as options } from '#/ostrelo/shared/travelers/sample_traveler_options';
import { ItineraryDiscountCard, ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { EditPassengerCubit } from './edit_passenger_cubit';

// The texts must be there before the tests run, because `judgeAge` answers with translated
// sentences and these are compared in French.
await loadTexts('fr');
/**
 * A fixed day of travel keeps the computed ages the same whenever the tests run.
 */
const day = Temporal.PlainDate.from('2027-06-14');
const cardOf = (label: string) => ({ code: label.toUpperCase(), label });
/**
 * Without a `customerId` the passenger counts as somebody new, so a birth date is ignored until a
 * card is held.
 */
const edit = (traveler: object = {}) =>
  new EditPassengerCubit(
    ItineraryPassenger.read({ discountCards: [], id: '0', typology: 'ADULT', ...traveler }),
    options,
    day,
  );

test.each([
  ['CHILD', 12, "L'âge indiqué doit être compris entre 4 et 11 ans"],
  ['CHILD', 4, undefined],
  ['CHILD', 11, undefined],
  ['SENIOR', 59, 'Veuillez entrer un âge supérieur ou égal à 60 ans'],
])('%s at %d', (typology, age, problem) => {
  // The age is passed in and not read from the traveller, so none needs to be set. Both limits are
  // inclusive: 4 and 11 pass for a child, 12 doesn't.
  expect(edit({ typology }).state.judgeAge(age)).toBe(problem);
});

describe('a birth date', () => {
  it('gives the age on the day of the journey, and no other is right then', () => {
    // The seventeenth birthday falls one day after the journey, so the age is still 16. The
    // constructor works it out, and the `customerId` makes the date count without a card.
    const { state } = edit({ customerId: '1', typology: 'YOUNG', dateOfBirth: '2010-06-15T00:00:00.000' });
    expect(state.traveler.age).toBe(16);
    expect(state.judgeAge(16)).toBeUndefined();
    expect(state.judgeAge(17)).toContain('incompatibles');
  });

  it('of somebody new goes to the search with the card that asked for it, and no longer', () => {
    const card = new ItineraryDiscountCard(cardOf('Jeune'));
    const passenger = edit({ typology: 'YOUNG', age: 20 });
    passenger.addDiscountCard(card);
    passenger.setBirthDate(Temporal.PlainDate.from('2002-03-01'));
    expect(passenger.state.result).toMatchObject({ age: 25, dateOfBirth: '2002-03-01T00:00:00.000' });
    // With no card left the stored date stops counting, so 20 no longer clashes with the 25
    // computed from it.
    passenger.removeDiscountCard(card);
    expect(passenger.state.judgeAge(20)).toBeUndefined();
    expect(passenger.state.result).not.toHaveProperty('dateOfBirth');
  });
});

test('another age rank takes along what belonged to the former one, the same one does not', () => {
  const baby = edit({ typology: 'BABY', age: 2, withoutSeatAssignment: true, discountCards: [cardOf('Jeune')] });
  // Choosing the current rank returns early, before anything is reset.
  baby.selectAgeRank('BABY');
  expect(baby.state.traveler).toMatchObject({ age: 2, withoutSeatAssignment: true });
  baby.selectAgeRank('YOUNG');
  expect(baby.state.result).toMatchObject({ typology: 'YOUNG', displayName: 'young', discountCards: [] });
  expect(baby.state.result).not.toHaveProperty('age');
  expect(baby.state.result).not.toHaveProperty('withoutSeatAssignment');
});

test('cards that the age no longer allows are left out', () => {
  // The rank isn't changed here, so the card stays on `state.traveler`; only the result filters it
  // out, by its label.
  const passenger = edit({ typology: 'SENIOR', age: 64, discountCards: [cardOf('Jeune')] });
  expect(passenger.state.result.discountCards).toEqual([]);
});

test.each([
  ['CHILD', 11, false],
  ['YOUNG', 12, true],
  ['ADULT', null, true],
])('whether someone guides is told for a %s of %s: %s', (typology, age, isTold) => {
  const guide = { label: 'Guide', value: 'NEED_THIRD_PERSON' };
  // An adult without an age counts as 0 years old, so that row passes only through the rank's own
  // minimum age of at least 12.
  const { result } = edit({ typology, age, disabilityGuideInformation: guide }).state;
  expect('disabilityGuideInformation' in result).toBe(isTold);
});

describe('staff fares', () => {
  it('begin with the first one of the role, and at their own age', () => {
    const passenger = edit({ typology: 'CHILD', age: 5 });
    // A child's rank ends below the minimum age for staff fares, so the first rank reaching beyond
    // that minimum takes its place.
    passenger.togglePomvi('AGENT');
    expect(passenger.state.traveler).toMatchObject({
      pomviOptions: { claim: 'NORESERVATIONFEE', role: 'AGENT' },
      typology: 'YOUNG',
    });
    passenger.selectPomviType('RECIPIENT');
    expect(passenger.state.traveler.pomviOptions).toMatchObject({ claim: 'NINETYPERCENT', role: 'RECIPIENT' });
  });

  it('take a promotional code along when they go, which stays otherwise', () => {
    const passenger = edit({ promoCode: 'ETE27' });
    passenger.selectAgeRank('SENIOR');
    expect(passenger.state.result.promoCode).toBe('ETE27');
    passenger.togglePomvi('AGENT');
    // The code was already cleared when staff fares were switched on, and switching them off
    // doesn't bring it back.
    passenger.togglePomvi(undefined);
    expect(passenger.state.result).not.toHaveProperty('promoCode');
    expect(passenger.state.result).not.toHaveProperty('pomviOptions');
  });
});
