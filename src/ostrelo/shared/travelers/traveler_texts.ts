import type { TravelerSummaryLabel } from '#/design_system/widgets/commerce/travelers/traveler_summary';
import { i18n } from '#/i18n';
import type { ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';

/** "Camille Martin", or "Voyageur 2" for somebody without a name. Places in a list are counted from 0. */
export const nameOf = ({ firstName, lastName }: ItineraryPassenger, index: number): string =>
  firstName && lastName ? `${firstName} ${lastName}` : i18n('cardProfil_travellerIndex', index + 1);

export const petNameOf = ({ name }: ItineraryPet, index: number): string => name ?? `${i18n('animal', 1)} ${index + 1}`;

/** What the card of a traveller shows: `<TravelerCard {...cardOf(traveler, 0)} />`. */
export function cardOf(traveler: ItineraryPassenger, index: number) {
  const { firstName, lastName, initials, displayName, disabilityInformation } = traveler;
  const isNamed = (firstName && lastName) || !displayName;
  const title = isNamed ? nameOf(traveler, index) : i18n('cardProfil_travellerIndexTypology', index + 1, displayName);
  return {
    title,
    // "Voyageur 2 : 4-11 ans" is heard as "Voyageur 2, 4 à 11 ans".
    spokenTitle: isNamed ? undefined : title.replace(/\s*:/, ',').replace('-', ` ${i18n('to_srLabel')} `),
    initials,
    index,
    type: disabilityInformation && ('disabled' as const),
    labels: labelsOf(traveler),
  };
}

export const petCardOf = (pet: ItineraryPet, index: number) => ({
  title: petNameOf(pet, index),
  type: 'pet' as const,
  labels: [{ text: pet.type.label }],
});

/** What is known of a traveller beside the name. Who guides somebody is not told which cards they lack. */
export function labelsOf(traveler: ItineraryPassenger): readonly TravelerSummaryLabel[] {
  const { disabilityGuideInformation: guide, disabilityInformation: disability } = traveler;
  if (traveler.withoutSeatAssignment) {
    return [{ text: i18n('editPassenger_childUnderFour_withoutSeatAssignment_placement') }];
  }
  const cards = traveler.discountCards.map(({ label }) => label).join('\n');
  const wheelchair = disability?.wheelchair
    ? i18n('editPassenger_disabledTravelerWithWheelchair')
    : i18n('editPassenger_disabledTraveler');
  return [
    guide?.label,
    cards || (!guide && i18n('withoutDiscountCard')),
    traveler.loyaltyCard?.label || (!guide && i18n('withoutLoyaltyCard')),
    disability && wheelchair,
  ].flatMap((text) => (text ? { text } : []));
}
