/*
 * Wraps the traveller's fields in the profile form and closes the page with the edited traveller
 * or with a deletion. A submit can end in two ways: normally it closes the page, but during
 * whenValid it runs the callback left in next, so that another page opens only from a valid form.
 * Where staff fares are on offer, StaffTravel decides whether the standard form shows.
 */
import { useId, useRef, useState } from 'react';
import { nameOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useClose } from '#/platform/router/view';
import { EditPassengerScreenRoute, type EditTravelerArgs } from '../edit_passenger_pages';
import { usePassenger } from './passenger';
import { ProfileForm } from './profile_form';
import { StaffTravel } from './staff_travel';
import { StandardForm } from './standard_form';

export function EditHumanForm({ isDeletable = false, pomviType, ...args }: EditTravelerArgs) {
  const close = useClose(EditPassengerScreenRoute);
  const [passenger] = usePassenger();
  // State without a setter keeps the passenger of the first render, against which isChanged is
  // measured.
  const [first] = useState(passenger);
  const id = useId();
  const next = useRef<() => void>(undefined);

  const { traveler, options } = passenger;
  const { actions, pomviOptions: offer } = options;

  /** Other pages build on what the form says so far. */
  function whenValid(go: () => void) {
    // Has to be set before requestSubmit, which fires the submit event before it returns;
    // onValidate reads the ref during that call.
    next.current = go;
    (document.getElementById(id) as HTMLFormElement).requestSubmit();
    // Cleared even when validation stopped the submit; otherwise the next press of the validate
    // button would run the old callback instead of closing the page.
    next.current = undefined;
  }
  const form = <StandardForm {...args} whenValid={whenValid} />;

  return (
    <ProfileForm
      id={id}
      fullName={nameOf(traveler, args.index)}
      initials={traveler.initials}
      type={passenger.isAnonymous ? 'visitor' : undefined}
      isChanged={!traveler.equals(first.traveler)}
      validateLabel={actions.humanValidateActionLabel}
      onValidate={() => {
        if (next.current) next.current();
        else close({ traveler: passenger.result });
      }}
      deleteLabel={actions.humanDeleteActionLabel}
      onDelete={isDeletable ? () => close({ isDeleted: true }) : undefined}
    >
      {pomviType && offer ? (
        <StaffTravel offer={offer} type={pomviType}>
          {form}
        </StaffTravel>
      ) : (
        form
      )}
    </ProfileForm>
  );
}
