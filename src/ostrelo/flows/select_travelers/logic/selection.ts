import { i18n } from '#/i18n';
import type { Criteria, SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { equal } from '#/platform/equality';
import type { ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';

/** Where the choice begins: with the one whom the backend expects if nobody is chosen, and the account's code. */
export function startOf(params: SearchTripParams): SearchTripParams {
  const { cachedTravelerOptions: options, selectedTravelers } = params;
  const initial = options ? [options.initialTraveler] : [];
  return params.with({
    selectedTravelers: selectedTravelers.length ? selectedTravelers : initial,
    fceCode: fceCodeOf(params),
  });
}

export const hasSameTravelers = (a: SearchTripParams, b: SearchTripParams): boolean =>
  equal(a.selectedTravelers, b.selectedTravelers) && equal(a.selectedPets, b.selectedPets);

const replace = <T>(list: readonly T[], before: T, after: T): readonly T[] =>
  list.map((item) => (equal(item, before) ? after : item));

/** A traveller of the account is changed there as well, for as long as the search lasts. */
export function replaceTraveler(
  params: SearchTripParams,
  before: ItineraryPassenger,
  after: ItineraryPassenger,
): Criteria {
  const { cachedTravelerOptions: options, selectedTravelers } = params;
  return {
    selectedTravelers: replace(selectedTravelers, before, after),
    cachedTravelerOptions: options?.rebuild({ travelers: [...replace(options.travelers, before, after)] }),
  };
}
export function replacePet(params: SearchTripParams, before: ItineraryPet, after: ItineraryPet): Criteria {
  const { cachedTravelerOptions: options, selectedPets } = params;
  return {
    selectedPets: replace(selectedPets, before, after),
    cachedTravelerOptions: options?.rebuild({ pets: [...replace(options.pets, before, after)] }),
  };
}

/** What keeps a search from starting. */
export function findProblem({ origin, destination, selectedPets, selectedTravelers }: SearchTripParams) {
  const illustration = 'system_error';
  if (!origin) return { message: i18n('odSearch_origin_error') };
  if (!destination) return { message: i18n('odSearch_destination_error') };
  if (!selectedTravelers.length) return { message: i18n('travelersSearch_error_no_travelers'), illustration };
  if (selectedPets.length > 2 * selectedTravelers.length) {
    return { message: i18n('travelersSearch_error_max_pets'), illustration };
  }
  return undefined;
}

/** The company's code that goes along: the one of this search, or else that of the account. */
export const fceCodeOf = ({ accountFceCodeEnabled, cachedTravelerOptions, fceCode }: SearchTripParams) =>
  fceCode || (accountFceCodeEnabled ? cachedTravelerOptions?.discountCodeSection.fceCodeSubsection.code : undefined);
