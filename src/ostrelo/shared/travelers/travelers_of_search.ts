import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';

/** Whether somebody disabled travels, whom another one may guide. */
export const isGuideEligible = ({ selectedTravelers }: SearchTripParams): boolean =>
  selectedTravelers.some(({ disabilityInformation }) => disabilityInformation);

/** For somebody new: their place among those who travel, unless that is taken since another one has left. */
export function newId(place: number, taken: readonly { readonly id: string }[]): string {
  const id = String(place);
  return taken.some((other) => other.id === id) ? newId(place + 1, taken) : id;
}
