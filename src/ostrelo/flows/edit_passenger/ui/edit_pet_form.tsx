/*
 * Edits a pet, of which only the type can change. The chosen code is local state until validation,
 * which closes the page with a rebuilt pet; deleting closes it with isDeleted instead.
 */
import { useState } from 'react';
import { DropDown } from '#/design_system/widgets/forms/inputs/drop_down';
import { i18n } from '#/i18n';
import { petNameOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useClose } from '#/platform/router/view';
import { EditPassengerScreenRoute, type EditPetArgs } from '../edit_passenger_pages';
import { ProfileForm } from './profile_form';

/**
 * Unless the caller sets isDeletable, onDelete stays undefined and ProfileForm draws no delete
 * button.
 */
export function EditPetForm({ pet, index, travelerOptions: { actions, petTypes }, isDeletable = false }: EditPetArgs) {
  const close = useClose(EditPassengerScreenRoute);
  const [code, setCode] = useState(pet.type.code);
  // If petTypes no longer offers the code the pet came with, its own type is kept, so validating
  // without a new choice leaves the pet as it was.
  const type = petTypes.find((type) => type.code === code) ?? pet.type;
  return (
    <ProfileForm
      fullName={petNameOf(pet, index)}
      type="pet"
      isChanged={code !== pet.type.code}
      validateLabel={actions.petValidateActionLabel}
      onValidate={() => close({ pet: pet.rebuild({ type }) })}
      deleteLabel={actions.petDeleteActionLabel}
      onDelete={isDeletable ? () => close({ isDeleted: true }) : undefined}
    >
      <DropDown
        label={i18n('animalType')}
        options={petTypes.map(({ code, label }) => ({ value: code, label }))}
        selected={code}
        onSelect={setCode}
      />
    </ProfileForm>
  );
}
