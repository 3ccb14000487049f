/*
 * Lists the people who travel and lets each be edited or removed. Two sources meet here: the
 * search gives the travellers, and the user store tells who owns the account and whether a staff
 * sign-in still holds. Since the section follows both, signing in again or running out changes the
 * cards without any change of the search. Edits always go back through the search.
 */
import { TravelerCard } from '#/design_system/widgets/commerce/travelers/traveler_card';
import { ActionSwipe } from '#/design_system/widgets/components/action_swipe';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { i18n } from '#/i18n';
import { editPassengerPilot } from '#/ostrelo/flows/edit_passenger/edit_passenger_pilot';
import { isAccountOwner, isPomviExpired } from '#/ostrelo/shared/travelers/account_owner';
import { CardLoginPomvi } from '#/ostrelo/shared/travelers/card_login_pomvi';
import { cardOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { isGuideEligible } from '#/ostrelo/shared/travelers/travelers_of_search';
import { useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { userSdk } from '#/sdk/user_sdk';
import type { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { replaceTraveler } from '../logic/selection';
import { staffLabelsOf, staffTravelOf, usualFareOf } from '../logic/staff_travel';
import type { SectionProps } from './section';

export function TravelerSection({ search, params, options }: SectionProps) {
  const router = useRouter();
  const user = useCubit(userSdk());
  const { outwardDateTime, selectedTravelers } = params;
  // Empty for a user without a staff offer; the notice, the staff labels and the type passed to
  // the form all depend on it.
  const staff = staffTravelOf(user, options);
  const isExpired = isPomviExpired(user);
  const isOwner = ({ customerId }: ItineraryPassenger) => isAccountOwner(user, customerId);

  // Compares by identity, and may leave the list empty.
  const remove = (traveler: ItineraryPassenger) =>
    search.change({ selectedTravelers: selectedTravelers.filter((other) => other !== traveler) });

  async function edit(traveler: ItineraryPassenger, index: number) {
    // The staff type is sent only where there is a staff offer: the role in the traveller's own
    // fare comes first, and the user's type stands in when there is none.
    const result = await editPassengerPilot.editPassenger(router, {
      traveler,
      travelerOptions: options,
      index,
      isDeletable: true,
      outwardDateTime,
      guideEligible: isGuideEligible(params),
      pomviType: staff && (traveler.pomviOptions?.role ?? staff.type),
    });
    // A changed traveller keeps the old one's place; without a result, nothing is written.
    if (result?.traveler) search.change(replaceTraveler(params, traveler, result.traveler));
    if (result?.isDeleted) remove(traveler);
  }

  // After a new sign-in only the owner of the account gets the usual staff fare; companions are
  // passed on as they are.
  const travelOnStaffFare = ({ type }: NonNullable<typeof staff>) =>
    search.change({
      selectedTravelers: selectedTravelers.map((traveler) =>
        isOwner(traveler) ? traveler.rebuild({ pomviOptions: usualFareOf(type) }) : traveler,
      ),
    });

  /** Staff fares take the place of everything else that is known of a traveller. */
  function detailsOf(traveler: ItineraryPassenger, index: number) {
    // The owner is called "you" in place of the usual title. The spoken title is cleared with it,
    // or a screen reader would still be given the former one.
    const card = {
      ...cardOf(traveler, index),
      ...(isOwner(traveler) && { title: i18n('you'), spokenTitle: undefined }),
    };
    // The fare stays on the traveller when the sign-in runs out; only its display stops. With a
    // token that ended an hour ago the card shows the ordinary labels again.
    if (!staff || !traveler.pomviOptions || isExpired) return card;
    const isAgent = traveler.pomviOptions.role === 'AGENT';
    const labels = staffLabelsOf(traveler, staff).map((text) => ({ text }));
    // The staff labels come after the card's own and replace them. The agent look is for that role
    // alone, so other staff roles keep the usual type.
    return { ...card, labels, ...(isAgent && { type: 'agent' as const }) };
  }

  // The id is the key, so it must differ between travellers for a card to stay with its person
  // when another is removed.
  return (
    <>
      <h2>{i18n('search_selectTravelers_title')}</h2>
      {staff && isExpired && (
        <>
          <InfoMessage type="alert">{i18n('pomviAdd_expired')}</InfoMessage>
          <CardLoginPomvi label={staff.offer.authentifyButtonLabel} onLogin={() => travelOnStaffFare(staff)} />
        </>
      )}
      {selectedTravelers.map((traveler, index) => (
        <ActionSwipe key={traveler.id} onDelete={() => remove(traveler)}>
          <TravelerCard {...detailsOf(traveler, index)} onPress={() => void edit(traveler, index)} />
        </ActionSwipe>
      ))}
    </>
  );
}
