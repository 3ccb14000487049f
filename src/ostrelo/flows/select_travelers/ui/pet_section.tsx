/*
 * Lists the chosen pets, each with a card to edit or swipe away. Both ways end in a change of the
 * search, which draws the section again with new params; the section itself keeps nothing.
 */
import { TravelerCard } from '#/design_system/widgets/commerce/travelers/traveler_card';
import { ActionSwipe } from '#/design_system/widgets/components/action_swipe';
import { i18n } from '#/i18n';
import { editPassengerPilot } from '#/ostrelo/flows/edit_passenger/edit_passenger_pilot';
import { petCardOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useRouter } from '#/platform/router/view';
import type { ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { replacePet } from '../logic/selection';
import type { SectionProps } from './section';
import { SectionTitle } from './section_title';

export function PetSection({ search, params, options }: SectionProps) {
  const router = useRouter();
  const { selectedPets: pets } = params;

  // Compares objects and not ids, so the pet must come from the list now in view.
  const remove = (pet: ItineraryPet) => search.change({ selectedPets: pets.filter((other) => other !== pet) });

  async function edit(pet: ItineraryPet, index: number) {
    // The index goes along because a pet's card, too, is worded by its position.
    const form = { pet, travelerOptions: options, index, isDeletable: true };
    const result = await editPassengerPilot.editPassenger(router, form);
    // The form answers with a changed pet, which takes the place of the old one, or with a
    // deletion. Turning back gives no result, and neither line does anything.
    if (result?.pet) search.change(replacePet(params, pet, result.pet));
    if (result?.isDeleted) remove(pet);
  }

  // The remark appears as soon as the limit is reached, not only beyond it: with a limit of 2, the
  // second pet brings it up.
  return (
    <>
      <SectionTitle
        count={pets.length}
        remark={pets.length >= options.maxPetNumber ? i18n('maximum_short') : undefined}
      >
        {i18n('animal', pets.length)}
      </SectionTitle>
      {pets.map((pet, index) => (
        <ActionSwipe key={pet.id} onDelete={() => remove(pet)}>
          <TravelerCard {...petCardOf(pet, index)} onPress={() => void edit(pet, index)} />
        </ActionSwipe>
      ))}
    </>
  );
}
