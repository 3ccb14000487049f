import { isAccountOwner } from '#/ostrelo/shared/travelers/account_owner';
import type { User } from '#/sdk/user_sdk';
import type { PomviAccountType } from '#/sdk_model/account/staff_travel_account';
import type { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { type PomviOptions, PomviSelectedOptions } from '#/sdk_model/itinerary_request/staff_travel_options';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';

/** The fares of railway staff, for a user who has them and travels. */
export interface StaffTravel {
  readonly offer: PomviOptions;
  readonly type: PomviAccountType;
}

export function staffTravelOf(user: User, options: TravelerOptions): StaffTravel | undefined {
  const { pomviOptions: offer, travelers } = options;
  const type = user.pomvi?.type;
  const mayTravel = travelers.some(({ customerId }) => isAccountOwner(user, customerId));
  return offer && type && mayTravel ? { offer, type } : undefined;
}

/** What staff travel on unless they choose something else. */
export const usualFareOf = (role: PomviAccountType): PomviSelectedOptions =>
  new PomviSelectedOptions({ claim: role === 'AGENT' ? 'WITHRESERVATIONFEE' : 'NINETYPERCENT', role });

/** The kind of staff that a traveller belongs to, and their fare. */
export function staffLabelsOf({ pomviOptions }: ItineraryPassenger, { offer }: StaffTravel): readonly string[] {
  if (!pomviOptions) return [];
  const { claim, role } = pomviOptions;
  const { agentOptions, passengerTypeOptions, recipientOptions } = offer.travelerOptions;
  const { items } = (role === 'AGENT' ? agentOptions : recipientOptions).reservationOptions;
  return [passengerTypeOptions.find(({ code }) => code === role), items.find(({ value }) => value === claim)].flatMap(
    (option) => option?.label ?? [],
  );
}
