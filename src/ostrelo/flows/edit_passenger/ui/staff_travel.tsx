/*
 * Puts a switch for staff fares above the traveller's form. The traveller's pomviOptions are the
 * state of that switch: while undefined, the ordinary form passed as children shows, and otherwise
 * PomviForm replaces it. Switching goes through togglePomvi on the cubit, with a role for on and
 * undefined for off.
 */
import type { ReactNode } from 'react';
import { ToggleCard } from '#/design_system/widgets/forms/choices/toggle';
import { isAccountOwner, isPomviExpired } from '#/ostrelo/shared/travelers/account_owner';
import { CardLoginPomvi } from '#/ostrelo/shared/travelers/card_login_pomvi';
import { useCubit } from '#/platform/state-react';
import { userSdk } from '#/sdk/user_sdk';
import type { PomviAccountType } from '#/sdk_model/account/staff_travel_account';
import type { PomviOptions } from '#/sdk_model/itinerary_request/staff_travel_options';
import { usePassenger } from './passenger';
import { PomviForm } from './pomvi_form';

type Props = {
  offer: PomviOptions;
  /** What the user is to the railway. */
  type: PomviAccountType;
  /** The form for everyone else. */
  children: ReactNode;
};

/** Lets the traveller go on the fares of railway staff, which have a form of their own. */
export function StaffTravel({ offer, type, children }: Props) {
  const user = useCubit(userSdk());
  const [{ traveler }, edit] = usePassenger();
  const { customerId, pomviOptions: chosen } = traveler;
  // A role already chosen for this traveller wins; before that, the user's own account type is the
  // starting point.
  const role = chosen?.role ?? type;

  // Decided before the switch is drawn: with an expired account the ordinary form shows under a
  // login card, even if the traveller still has staff options. Logging in then calls togglePomvi
  // with the role.
  if (isPomviExpired(user)) {
    return (
      <>
        <CardLoginPomvi label={offer.authentifyButtonLabel} onLogin={() => edit.togglePomvi(role)} />
        {children}
      </>
    );
  }
  const { agentOptions, recipientOptions } = offer.travelerOptions;
  // The role picks the set of labels and ownership picks one of the two: a RECIPIENT who isn't the
  // owner gets recipientOptions.toggleForAThirdLabel.
  const { toggleLabel, toggleForAThirdLabel } = role === 'AGENT' ? agentOptions : recipientOptions;
  const isOwner = isAccountOwner(user, customerId);
  return (
    <>
      <ToggleCard
        title={isOwner ? toggleLabel : toggleForAThirdLabel}
        checked={chosen !== undefined}
        onChange={(isOn) => edit.togglePomvi(isOn ? role : undefined)}
      />
      {chosen ? <PomviForm offer={offer.travelerOptions} chosen={chosen} isOwner={isOwner} /> : children}
    </>
  );
}
