import { useId, useRef, useState } from 'react';
import { ToggleCard } from '#/design_system/widgets/forms/choices/toggle';
import { isAccountOwner, isPomviExpired } from '#/ostrelo/shared/travelers/account_owner';
import { CardLoginPomvi } from '#/ostrelo/shared/travelers/card_login_pomvi';
import { nameOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useClose } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { userSdk } from '#/sdk/user_sdk';
import { EditPassengerScreenRoute, type EditTravelerArgs } from '../edit_passenger_pages';
import { usePassenger } from './passenger';
import { PomviForm } from './pomvi_form';
import { ProfileForm } from './profile_form';
import { StandardForm } from './standard_form';

export function EditHumanForm({ index, isDeletable = false, pomviType, ...args }: EditTravelerArgs) {
  const close = useClose(EditPassengerScreenRoute);
  const user = useCubit(userSdk());
  const [passenger, edit] = usePassenger();
  const [first] = useState(passenger);
  const id = useId();
  const next = useRef<() => void>(undefined);

  const { traveler, options } = passenger;
  const { actions, pomviOptions: pomvi } = options;

  /** Other pages build on what the form says so far. */
  function whenValid(go: () => void) {
    next.current = go;
    (document.getElementById(id) as HTMLFormElement).requestSubmit();
    next.current = undefined;
  }

  function form() {
    const standard = <StandardForm {...args} whenValid={whenValid} />;
    if (!pomviType || !pomvi) return standard;
    const role = traveler.pomviOptions?.role ?? pomviType;
    const turnOn = () => edit.togglePomvi(role);
    if (isPomviExpired(user)) {
      return (
        <>
          <CardLoginPomvi label={pomvi.authentifyButtonLabel} onLogin={turnOn} />
          {standard}
        </>
      );
    }
    const { agentOptions, recipientOptions } = pomvi.travelerOptions;
    const labels = role === 'AGENT' ? agentOptions : recipientOptions;
    const isOwner = isAccountOwner(user, traveler.customerId);
    return (
      <>
        <ToggleCard
          title={isOwner ? labels.toggleLabel : labels.toggleForAThirdLabel}
          checked={!!traveler.pomviOptions}
          onChange={(isOn) => edit.togglePomvi(isOn ? role : undefined)}
        />
        {traveler.pomviOptions ? (
          <PomviForm offer={pomvi.travelerOptions} chosen={traveler.pomviOptions} isOwner={isOwner} />
        ) : (
          standard
        )}
      </>
    );
  }

  return (
    <ProfileForm
      id={id}
      fullName={nameOf(traveler, index)}
      initials={traveler.initials}
      type={passenger.isAnonymous ? 'visitor' : undefined}
      isChanged={!traveler.equals(first.traveler)}
      validateLabel={actions.humanValidateActionLabel}
      onValidate={() => (next.current ?? (() => close({ traveler: passenger.result })))()}
      deleteLabel={actions.humanDeleteActionLabel}
      onDelete={isDeletable ? () => close({ isDeleted: true }) : undefined}
    >
      {form()}
    </ProfileForm>
  );
}
