/*
 * Puts together the form shared by the full screen and the sheet. It reads the search from the
 * cubit it is given and passes the same cubit, params and options to every section that edits, so
 * a change in one is seen by all on the next render. Pets and bikes get a section only once there
 * are some, while adding them is left to the cards below.
 */
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { bikesPilot } from '#/ostrelo/flows/bikes/bikes_pilot';
import type { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import { useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';
import { AddCards } from './add_cards';
import { BikesSection } from './bikes_section';
import { PetSection } from './pet_section';
import { PromoCodes } from './promo_codes';
import { TravelerSection } from './traveler_section';
import css from './travelers_form.module.css';

type Props = { search: SearchTripCubit; bikePanelInformations: BikePanelInformations | undefined };

/** Who travels, with which pets, bikes and codes, and what for. */
export function TravelersForm({ search, bikePanelInformations }: Props) {
  const router = useRouter();
  const { searchParams: params, status } = useCubit(search);
  const { cachedTravelerOptions: options, isBusiness, selectedPets, selectedTravelers, wishBike } = params;

  // Asked before the options, since these may still be absent during loading and that is no error.
  if (status === 'loading') return <ContentLoader loading />;
  // From here on the options are certain, as the sections require.
  if (!options) return <ErrorView title={i18n('genericError')} />;

  // Without bike information this is undefined, which hides both the card to add bikes and the
  // section that shows them, even if the wish is set.
  const editBikes =
    bikePanelInformations &&
    (async () => {
      const wish = await bikesPilot.showEditBikeScreenModal(router, { bikePanelInformations, wishBike });
      // False is a real answer, that no bikes are wanted, and has to be stored; only undefined
      // means that the passenger turned back.
      if (wish !== undefined) search.change({ wishBike: wish });
    });
  // Made anew with each render, so the sections work on the params now in view.
  const section = { search, params, options };
  const { businessSection: business, groupInformation: group } = options;

  // One bike is counted for each person: three travellers give a count of 3, and without
  // travellers there is no bike section. The question about business travel appears only if the
  // options bring texts for it.
  return (
    <div className={css.form}>
      <TravelerSection {...section} />
      {selectedPets.length > 0 && <PetSection {...section} />}
      {selectedTravelers.length > 0 && wishBike && editBikes && (
        <BikesSection
          count={selectedTravelers.length}
          onEdit={() => void editBikes()}
          onRemove={() => search.change({ wishBike: false })}
        />
      )}
      <AddCards {...section} bikePanelInformations={bikePanelInformations} onAddBikes={editBikes} />
      <div className={css.group}>
        <LinkButton external spoken={group.linkSemanticLabel} action={() => void tryLaunchUrl(group.link, router)}>
          {group.linkLabel}
        </LinkButton>
      </div>
      <PromoCodes {...section} />
      {business && (
        <section>
          <h2>{business.label}</h2>
          <RadioGroup
            label={business.label}
            options={[
              { value: true, label: business.yesLabel },
              { value: false, label: business.noLabel },
            ]}
            selected={isBusiness}
            onSelect={(isBusiness) => search.change({ isBusiness })}
          />
        </section>
      )}
    </div>
  );
}
