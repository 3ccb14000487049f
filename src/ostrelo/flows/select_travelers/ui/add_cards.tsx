/*
 * Offers the cards that add people, pets and bikes to a search, and picks them by the room that is
 * left. With room for both people and pets, one card leads to a screen for all companions;
 * otherwise there are separate cards for a person and for bikes, or a link for groups. What comes
 * back from those screens is written to the search, whose new params then decide anew which cards
 * are drawn.
 */
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { editPassengerPilot } from '#/ostrelo/flows/edit_passenger/edit_passenger_pilot';
import { isGuideEligible, newId } from '#/ostrelo/shared/travelers/travelers_of_search';
import { useRouter } from '#/platform/router/view';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';
import type { SectionProps } from './section';

type Props = SectionProps & {
  bikePanelInformations: BikePanelInformations | undefined;
  onAddBikes: (() => Promise<void>) | undefined;
};

/** Ways to add who else travels, for as long as there is room. */
export function AddCards({ search, params, options, bikePanelInformations, onAddBikes }: Props) {
  const router = useRouter();
  const { outwardDateTime, selectedPets, selectedTravelers, wishBike } = params;
  // People and pets count together: with a limit of 4, three people and one pet are full.
  const isFull = selectedTravelers.length + selectedPets.length >= options.maxPassengerNumber;
  const hasRoomForPets = selectedPets.length < options.maxPetNumber;

  async function addCompanions() {
    const args = { params, travelerOptions: options, bikePanelInformations };
    const added = await editPassengerPilot.showSelectCompanionsScreen(router, args);
    // Turning back gives nothing, and the search stays as it was.
    if (!added) return;
    // Travellers and pets are added behind those already chosen, while the wish for bikes is
    // replaced, since the screen was given the present one to start from.
    search.change({
      selectedTravelers: [...selectedTravelers, ...added.travelers],
      selectedPets: [...selectedPets, ...added.pets],
      wishBike: added.wishBike,
    });
  }

  async function addTraveler() {
    const index = selectedTravelers.length;
    // The new traveller is a copy of the anonymous one with an id of its own, because the list
    // uses ids as keys. The index is the place at the end of the list: 2 when two people are
    // already there.
    const result = await editPassengerPilot.editPassenger(router, {
      traveler: options.defaultAnonymousTraveler.rebuild({ id: newId(index, selectedTravelers) }),
      travelerOptions: options,
      index,
      outwardDateTime,
      guideEligible: isGuideEligible(params),
    });
    if (result?.traveler) search.change({ selectedTravelers: [...selectedTravelers, result.traveler] });
  }

  if (!isFull && hasRoomForPets) {
    const disabled = selectedTravelers.filter(({ disabilityInformation }) => disabilityInformation).length;
    const guides = selectedTravelers.filter(({ disabilityGuideInformation: guide }) => guide).length;
    // With two disabled travellers and one guide this is true, so the card still speaks of a
    // guide.
    const lacksGuide = guides < disabled;
    const card = (
      <NavigationCard
        leads="new"
        title={i18n('add')}
        subtitles={[i18n(lacksGuide ? 'selectGuideTravelers_TravelerPetBike' : 'selectTravelers_TravelerPetBike')]}
        onPress={() => void addCompanions()}
      />
    );
    // The highlighted reminder is kept for a search with no guide at all; with two disabled
    // travellers and one guide the plain card is enough.
    if (!disabled || guides) return card;
    return (
      <HighlightCard
        type="tips"
        title={i18n('home_incitement_title')}
        text={i18n('search_incitement_addDisabilityGuide_description')}
      >
        {card}
      </HighlightCard>
    );
  }

  // Reached when the search is full or has its limit of pets. Bikes take no passenger's place, so
  // their card can stand beside the one for groups.
  return (
    <>
      {!isFull && <NavigationCard leads="new" title={i18n('add_traveler')} onPress={() => void addTraveler()} />}
      {!wishBike && onAddBikes && (
        <NavigationCard leads="new" title={i18n('addBike_title')} onPress={() => void onAddBikes()} />
      )}
      {isFull && (
        <NavigationCard
          leads="outside"
          title={i18n('tooManyTravelers')}
          onPress={() => void tryLaunchUrl(options.groupInformation.link, router)}
        />
      )}
    </>
  );
}
