/*
 * Runs a search between two places and opens the page that fits the outcome. The outer component
 * creates a `SearchTripCubit`, starts it and provides it through a scope; the inner one follows
 * its state, shows the form and reacts to results. Results open above this page, so it stays in
 * the stack and comes into view again when the passenger goes back. Changing a place stops the
 * running search, and a new choice starts another.
 */
import { useState } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import type { Side } from '#/design_system/widgets/navigation/search/od_search';
import { TimeSearchButton } from '#/design_system/widgets/navigation/search/search_criteria';
import { i18n } from '#/i18n';
import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { doorToDoorPilot } from '#/ostrelo/flows/door_to_door/door_to_door_pilot';
import { shopPilot } from '#/ostrelo/flows/shop/shop_pilot';
import { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { expectedResults } from '#/ostrelo/shared/search/search_trip_state';
import { useSearchOutcome } from '#/ostrelo/shared/search/use_search_outcome';
import { SearchForm } from '#/ostrelo/shared/search_form/search_form';
import { useAppearance, useClose, useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { SearchTripLoaderScreenRoute, type SearchTripOptions } from '../search_trip_pages';
import css from './search_trip_loader_screen.module.css';

/**
 * Ties the cubit to the component that provides it, so each opened search page has its own.
 */
const Search = scope<SearchTripCubit>();

/** Searches between two places and leads on to what is found. Who comes back can change the places. */
export default function SearchTripLoaderScreen({ favoriteType, ...criteria }: SearchTripOptions) {
  // The search starts along with the cubit and isn't awaited; its progress and failures arrive
  // through the state. `favoriteType` is no part of the criteria and is handed only to the
  // door-to-door results.
  function createSearch() {
    const search = new SearchTripCubit(new SearchTripParams(criteria));
    void search.initOD();
    return search;
  }

  return (
    <Provide scope={Search} create={createSearch}>
      <SearchTripLoader favoriteType={favoriteType} />
    </Provide>
  );
}

/**
 * Separate from the screen because `useScoped` needs the provider above it.
 */
function SearchTripLoader({ favoriteType }: Pick<SearchTripOptions, 'favoriteType'>) {
  const router = useRouter();
  const close = useClose(SearchTripLoaderScreenRoute);
  const search = useScoped(Search);
  const { searchParams, status } = useCubit(search);
  const { origin, destination, outwardDateTime, isOutwardDateArrivalAt } = searchParams;
  // Either kind of failure replaces the loader with the button that searches again.
  const hasFailed = status === 'failure' || status === 'functionalFailure';
  // After a return the last search is over and nothing is running, so the loader would turn
  // forever; this flag brings up the button instead. While a search is loading, the loader still
  // wins.
  const [isBack, setBack] = useState(false);
  useAppearance((how) => setBack(how === 'pop'));

  // Each success leads to a different page: door-to-door results, trains, or the question who
  // travels. A failure without a way on closes this page.
  useSearchOutcome(search, {
    onUnrecoverable: close,
    doorToDoorDisplaySuccess: (state) =>
      doorToDoorPilot.showDoorToDoorResult(router, {
        results: expectedResults(state),
        searchTripParams: state.searchParams,
        favoriteType,
      }),
    shopShowResultsSuccess: (state) =>
      void shopPilot.showOutwardShopResultsScreen(router, state.searchParams, expectedResults(state)),
    shopAskInfoSuccess: (state) =>
      shopPilot.showSelectPassengersScreen(router, state.searchParams, expectedResults(state)),
  });

  async function changePlace(type: Side) {
    search.stop(); // else the answer would open its page over this one
    // The side to be changed is passed as `undefined` and the other one is kept: for
    // `destination`, Rennes to Lyon is handed over as Rennes alone.
    const chosen = await autocompletePilot.showAutoComplete(router, {
      type,
      origin: type === 'origin' ? undefined : origin,
      destination: type === 'destination' ? undefined : destination,
    });
    // Without a choice, `status` still has its value from the render in which the place was
    // pressed, before `stop`. A search that was interrupted is thus started again, while one that
    // had already ended is left as it was.
    if (chosen) await search.updateOD(chosen.origin, chosen.destination);
    else if (status === 'loading') await search.initOD();
  }

  return (
    <Page title={i18n('selectTravelers_title')}>
      <div className={css.search}>
        <SearchForm
          params={searchParams}
          onPlacePress={(side) => void changePlace(side)}
          onSwap={() => void search.swapOD()}
        >
          <TimeSearchButton time={outwardDateTime} isArrival={isOutwardDateArrivalAt} />
        </SearchForm>
        {hasFailed || (isBack && status !== 'loading') ? (
          <Button action={search.initOD}>{i18n('search')}</Button>
        ) : (
          <ContentLoader loading />
        )}
      </div>
    </Page>
  );
}
