/*
 * Adds companions to a search. Saved travellers and pets are ticked in a list, while a new
 * traveller, a new pet or bikes come from pages opened on top. Ticks gather in chosen, and answer
 * is derived from them on each render. The footer button closes with that answer; a new traveller,
 * pet or bike wish closes at once with the answer plus the addition, so earlier ticks aren't lost.
 */
import { useState } from 'react';
import { TravelerCard } from '#/design_system/widgets/commerce/travelers/traveler_card';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import { bikesPilot } from '#/ostrelo/flows/bikes/bikes_pilot';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { isPomviExpired } from '#/ostrelo/shared/travelers/account_owner';
import { cardOf, petCardOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { isGuideEligible, newId } from '#/ostrelo/shared/travelers/travelers_of_search';
import { useClose, useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { userSdk } from '#/sdk/user_sdk';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';
import { type ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { type SelectCompanionsArgs, SelectCompanionsRouter } from '../edit_passenger_pages';
import { editPassengerPilot } from '../edit_passenger_pilot';
import css from './select_companions_screen.module.css';

type Companion = ItineraryPassenger | ItineraryPet;

export default function SelectCompanionsScreen({
  params,
  travelerOptions,
  bikePanelInformations,
}: SelectCompanionsArgs) {
  const router = useRouter();
  const close = useClose(SelectCompanionsRouter);
  const user = useCubit(userSdk());
  const { outwardDateTime, selectedPets, selectedTravelers, wishBike } = params;
  const guideEligible = isGuideEligible(params);

  // Compares customerId and not the object, so a saved traveller already in the search isn't
  // offered again even if edited there.
  const isNew = ({ customerId }: ItineraryPassenger) =>
    !selectedTravelers.some((traveler) => traveler.customerId === customerId);
  // Held as state, unlike pets, because complete swaps a traveller for the version with a birth
  // date. The filter runs on the first render only.
  const [travelers, setTravelers] = useState(() => travelerOptions.travelers.filter(isNew));
  // Filtered afresh on each render, but the pets stay the same objects, so chosen still recognises
  // them.
  const pets = travelerOptions.pets.filter((pet) => !selectedPets.some((selected) => pet.equals(selected)));
  // Holds the very objects of the two lists, in the order they were ticked. Membership goes by
  // reference, so a copy of a traveller would not count as chosen.
  const [chosen, setChosen] = useState<readonly Companion[]>([]);
  useConfirmedLeave(chosen.length > 0);

  const isChosen = (companion: Companion) => chosen.includes(companion);
  const selectionOf = (companion: Companion) => ({
    isSelected: isChosen(companion),
    onSelect: (isSelected: boolean) =>
      setChosen(isSelected ? [...chosen, companion] : chosen.filter((other) => other !== companion)),
  });
  // Splits the ticks by kind again, in list order and not in the order of ticking. The bike wish
  // is passed back as it came unless addBikes replaces it.
  const answer = { travelers: travelers.filter(isChosen), pets: pets.filter(isChosen), wishBike };

  // Opens the form for one traveller and gives back its result, which callers must expect to be
  // undefined. The index is that of the next traveller: with two already in the search it is 2. An
  // expired staff account counts as none, so no pomviType is passed.
  const edit = (traveler: ItineraryPassenger, isBirthDateRequired = false) =>
    editPassengerPilot.editCompanionPassenger(router, {
      traveler,
      travelerOptions,
      index: selectedTravelers.length,
      outwardDateTime,
      guideEligible,
      isBirthDateRequired,
      pomviType: isPomviExpired(user) ? undefined : user.pomvi?.type,
    });

  async function addTraveler() {
    // The ticked travellers are passed along too, since they will join the search together with
    // the new one and its id has to differ from theirs.
    const id = newId(selectedTravelers.length, [...selectedTravelers, ...answer.travelers]);
    // The default traveller is a template; without an id of its own, each traveller made from it
    // would carry the same one.
    const result = await edit(travelerOptions.defaultAnonymousTraveler.rebuild({ id }));
    // If the form gave no traveller, this page stays open with its ticks.
    if (result?.traveler) close({ ...answer, travelers: [...answer.travelers, result.traveler] });
  }

  async function addPet() {
    const id = newId(selectedPets.length, [...selectedPets, ...answer.pets]);
    // Starts with the first type on offer, which can be changed in the form; petTypes must
    // therefore have at least one entry.
    const pet = new ItineraryPet({ id, type: travelerOptions.petTypes[0]! });
    const form = { pet, travelerOptions, index: selectedPets.length };
    const result = await editPassengerPilot.editCompanionPassenger(router, form);
    if (result?.pet) close({ ...answer, pets: [...answer.pets, result.pet] });
  }

  async function addBikes(bikePanelInformations: BikePanelInformations) {
    const wish = await bikesPilot.showAddBikeScreen(router, { bikePanelInformations, wishBike });
    // Only undefined means that no answer was given; any other wish is taken over, even a falsy
    // one.
    if (wish !== undefined) close({ ...answer, wishBike: wish });
  }

  // Serves saved travellers without a birth date. Their card shows an error and has no tick box,
  // so pressing it leads here.
  async function complete(traveler: ItineraryPassenger) {
    // The true asks for the birth date, for which StandardForm shows a mandatory field.
    const completed = (await edit(traveler, true))?.traveler;
    if (!completed) return;
    // The completed object has to enter both lists: answer keeps only those in travelers that
    // chosen holds too, by reference. The effect is that a completed traveller is ticked straight
    // away.
    setTravelers(travelers.map((other) => (other === traveler ? completed : other)));
    setChosen([...chosen, completed]);
  }

  return (
    <Page
      title={i18n('addPassengers')}
      footer={
        chosen.length > 0 && (
          <Button action={() => close(answer)}>
            {i18n('add')} {chosen.length} {i18n('traveler', chosen.length)}
          </Button>
        )
      }
    >
      <div className={css.companions}>
        <NavigationCard
          title={i18n(guideEligible ? 'addOtherTravelersWithGuide_label' : 'addOtherPassengers')}
          icon="Typology/default_avatar_plain"
          onPress={() => void addTraveler()}
        />
        <NavigationCard title={i18n('add_pet')} icon="Typology/pet_default" onPress={() => void addPet()} />
        {bikePanelInformations && (
          <NavigationCard
            title={i18n('selectCompanions_takeBikes')}
            icon="Typology/bike_default"
            onPress={() => void addBikes(bikePanelInformations)}
          />
        )}
        {travelers.length > 0 && <h2>{i18n('favorite_travelers')}</h2>}
        {travelers.map((traveler, index) =>
          traveler.dateOfBirth ? (
            <TravelerCard key={traveler.id} {...cardOf(traveler, index)} selection={selectionOf(traveler)} />
          ) : (
            <TravelerCard
              key={traveler.id}
              {...cardOf(traveler, index)}
              state={{ kind: 'error', errorMessage: i18n('birthDate_error_missing') }}
              onPress={() => void complete(traveler)}
            />
          ),
        )}
        {pets.length > 0 && <h2>{i18n('pet_companions')}</h2>}
        {pets.map((pet, index) => (
          <TravelerCard key={pet.id} {...petCardOf(pet, index)} selection={selectionOf(pet)} />
        ))}
      </div>
    </Page>
  );
}
