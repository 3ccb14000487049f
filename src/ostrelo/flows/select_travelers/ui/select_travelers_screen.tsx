/*
 * Completes a search before its results: places, dates, filters and travellers are all edited on
 * one cubit that belongs to this screen. Each change goes to the cubit and comes back as new
 * params, from which the page is drawn. The prices button checks the selection and opens the
 * results, and criteria changed there flow back into this cubit. The itineraries button hands the
 * search to the cubit instead, whose outcome is handled by callbacks.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import type { TravelDates } from '#/design_system/widgets/forms/pickers/travel_hours';
import { Page } from '#/design_system/widgets/navigation/page';
import type { Side } from '#/design_system/widgets/navigation/search/od_search';
import { i18n } from '#/i18n';
import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { doorToDoorPilot } from '#/ostrelo/flows/door_to_door/door_to_door_pilot';
import { shopPilot } from '#/ostrelo/flows/shop/shop_pilot';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import { expectedResults } from '#/ostrelo/shared/search/search_trip_state';
import { useSearchOutcome } from '#/ostrelo/shared/search/use_search_outcome';
import { DirectTravelFilter, SearchFilters, ViaTravelFilter } from '#/ostrelo/shared/search_form/search_filters';
import { SearchDates, SearchForm } from '#/ostrelo/shared/search_form/search_form';
import { useClose, useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { hasSameTravelers, startOf } from '../logic/selection';
import { SelectTravelersScreenRoute, type TravelersArgs } from '../select_travelers_pages';
import { checkSelection } from './check_selection';
import { TravelersForm } from './travelers_form';
import css from './select_travelers_screen.module.css';

/**
 * The scope carries the cubit from the outer component, which creates it, to the inner one, which
 * can read it only below Provide.
 */
const Search = scope<SearchTripCubit>();

/** Asks what a search has still to know before it can show prices. Each time it begins with one traveller. */
export default function SelectTravelersScreen({ params, bikePanelInformations }: TravelersArgs) {
  const create = () => {
    // Travellers and pets of the incoming search are dropped, while its places, dates and other
    // criteria stay.
    const start = startOf(params.with({ selectedTravelers: [], selectedPets: [] }));
    return new SearchTripCubit(start, { status: 'shopAskInfoSuccess' });
  };
  return (
    <Provide scope={Search} create={create}>
      <SelectTravelers bikePanelInformations={bikePanelInformations} />
    </Provide>
  );
}

function SelectTravelers({ bikePanelInformations }: Pick<TravelersArgs, 'bikePanelInformations'>) {
  const router = useRouter();
  const close = useClose(SelectTravelersScreenRoute);
  const search = useScoped(Search);
  const { searchParams: params } = useCubit(search);
  const { origin, destination, directJourneyOnly, via } = params;

  // The selection that counts as settled: first the one the screen opened with, later the one last
  // taken to the results.
  const [kept, keep] = useState(params);
  // Only travellers are compared, so new dates or places alone don't bring up the question on
  // leaving.
  useConfirmedLeave(!hasSameTravelers(kept, params));

  // What the cubit finds arrives as a state and not as a return value, so it is handled here and
  // not where the search is started.
  useSearchOutcome(search, {
    onUnrecoverable: () => close(),
    doorToDoorDisplaySuccess: (state) => {
      const found = { results: expectedResults(state), searchTripParams: state.searchParams };
      doorToDoorPilot.showDoorToDoorResult(router, found, { isAbove: state.isComingFromTravelersSelection });
    },
  });

  async function changePlace(type: Side) {
    // The side being changed is left out and only the other one is passed: for a new origin, the
    // picker knows the destination.
    const known = type === 'origin' ? { destination } : { origin };
    const chosen = await autocompletePilot.showAutoComplete(router, { type, ...known });
    // The answer holds both sides, and both are written; turning back changes neither.
    if (chosen) await search.updateOD(chosen.origin, chosen.destination);
  }

  async function changeVia() {
    // The filter works as a switch: with a stop already set, a press removes it and no picker
    // opens. Here as below, reloadSearch is false, since on this screen the buttons start a
    // search.
    if (via) return search.filterVia(undefined, { reloadSearch: false });
    const chosen = await autocompletePilot.showAutoComplete(router, {
      type: 'via',
      origin,
      destination,
      title: i18n('searchFilters_viaJourney'),
      placeholder: i18n('searchFilters_fromWhereLabel'),
    });
    if (chosen) await search.filterVia(chosen.via, { reloadSearch: false });
  }

  // A new choice of dates also resets the arrival flag, so the outward time is taken as a
  // departure.
  const changeDates = ({ outward, inward }: TravelDates) =>
    void search.updateDates(
      { outwardDateTime: outward, inwardDateTime: inward, isOutwardDateArrivalAt: false },
      { isComingFromTravelersSelection: true },
    );

  async function showPrices() {
    // The check has already told the passenger what is wrong, so there is nothing more to do here
    // than stay.
    if (!(await checkSelection(router, params))) return;
    // Settled before the results open, so that travellers already taken along don't count as
    // unsaved on the way back.
    keep(params);
    // Lasts until the results are left, and gives criteria only if they were changed there.
    const changed = await shopPilot.showOutwardShopResultsScreen(router, params);
    if (!changed) return;
    // The changed travellers are settled as well; otherwise writing them to the search would look
    // like an unsaved edit made on this screen.
    keep(changed);
    await search.updateSearchParams(changed);
  }

  return (
    <Page
      title={i18n('selectTravelers_title')}
      spokenTitle={i18n('selectTravelers_and_fillInfos')}
      footer={
        <ButtonsGroup expand>
          <Button action={() => void showPrices()}>{i18n('selectTravelers_pricesButton')}</Button>
          <LinkButton action={() => void search.searchForPlan(params)}>
            {i18n('selectTravelers_itinerariesButton')}
          </LinkButton>
        </ButtonsGroup>
      }
    >
      <div className={css.search}>
        <SearchForm params={params} onPlacePress={(type) => void changePlace(type)} onSwap={() => void search.swapOD()}>
          <SearchDates params={params} onChange={changeDates} />
        </SearchForm>
        <SearchFilters>
          <DirectTravelFilter
            params={params}
            onPress={() => void search.filterDirectJourney(!directJourneyOnly, { reloadSearch: false })}
          />
          <ViaTravelFilter params={params} onPress={() => void changeVia()} />
        </SearchFilters>
      </div>
      <TravelersForm search={search} bikePanelInformations={bikePanelInformations} />
    </Page>
  );
}
