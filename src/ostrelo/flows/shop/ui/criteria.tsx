/*
 * Draws the search form from the state of the results cubit and turns each press into a call on
 * that cubit. No criteria are kept here, so the form shows a change once the cubit has it. Swaps,
 * dates, the direct filter and the via filter go through `search`, which also updates the low
 * price suggestion; places and carriers go to the cubit directly. Where another page or sheet asks
 * for the value, leaving it without a choice changes nothing.
 */
import type { TravelDates } from '#/design_system/widgets/forms/pickers/travel_hours';
import type { Side } from '#/design_system/widgets/navigation/search/od_search';
import { i18n } from '#/i18n';
import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { carriersToFilter, expectedResults } from '#/ostrelo/shared/search/search_trip_state';
import { CarriersSheet } from '#/ostrelo/shared/search_form/carriers_sheet';
import {
  CarriersFilter,
  DirectTravelFilter,
  SearchFilters,
  ViaTravelFilter,
} from '#/ostrelo/shared/search_form/search_filters';
import { SearchDates, SearchForm } from '#/ostrelo/shared/search_form/search_form';
import { useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import type { LowPriceAlertSuggestionCubit } from '../logic/low_price_alert_suggestion_cubit';
import type { ShopResultsCubit } from '../logic/shop_results_cubit';

type Props = { results: ShopResultsCubit; lowPrices: LowPriceAlertSuggestionCubit };

/**
 * Goes along with the filter calls; places, swaps and dates are sent without it.
 */
const reload = { reloadSearch: true };

/** What is searched, above what was found: every change searches again. */
export function Criteria({ results, lowPrices }: Props) {
  const router = useRouter();
  const state = useCubit(results);
  const { status, searchParams: params } = state;
  const { origin, destination, via, carriers, directJourneyOnly, trainExpected } = params;
  const carriersToChoose = carriersToFilter(state);

  // Arguments are evaluated before the call, so the change has already started when this runs, and
  // hasLowPriceAlert is read after the synchronous part of that change. The promise is not
  // awaited: the result arrives through the cubit's state.
  function search(change: Promise<void>) {
    lowPrices.updateSuggestion(results.hasLowPriceAlert);
    void change;
  }

  async function changePlace(type: Side) {
    // The side being changed is left out and the other one is passed on. Changing the origin sends
    // origin undefined with the present destination, and the other way round.
    const chosen = await autocompletePilot.showAutoComplete(router, {
      type,
      origin: type === 'origin' ? undefined : origin,
      destination: type === 'destination' ? undefined : destination,
      title: type === 'origin' ? i18n('search_modify_origin_title') : i18n('search_modify_destination_title'),
      shouldShowFavoritePlaces: true,
    });
    if (!chosen) return;
    // Comes before the await, so the suggestion is dealt with before the new search is over.
    // Unlike `search`, this calls restoreSuggestion and not updateSuggestion.
    lowPrices.restoreSuggestion();
    await results.updateOD(chosen.origin, chosen.destination);
  }

  async function changeVia() {
    // The filter works as a switch: with a via set, a press removes it and asks nothing; without
    // one, it opens the place search.
    if (via) return search(results.filterVia(undefined, reload));
    const chosen = await autocompletePilot.showAutoComplete(router, {
      type: 'via',
      origin,
      destination,
      title: i18n('searchFilters_viaJourney'),
      placeholder: i18n('searchFilters_fromWhereLabel'),
      shouldShowSuggestions: true,
    });
    if (chosen?.via) search(results.filterVia(chosen.via, reload));
  }

  async function changeCarriers() {
    // With exactly one carrier selected, a press clears the filter at once. With none, or with two
    // or more, the sheet opens with the present selection ticked for a change.
    if (carriers.length === 1) return results.filterCarriers([], reload);
    const sheet = CarriersSheet({ carriers: carriersToChoose, selected: carriers, trainExpected });
    const chosen = await router.push(sheet);
    // An empty array is truthy, so confirming the sheet with no carrier still reaches the cubit
    // and empties the filter. An undefined answer leaves the filter as it was.
    if (chosen) await results.filterCarriers(chosen, reload);
  }

  // Sets isOutwardDateArrivalAt to false along with the dates, so an earlier true does not outlive
  // a change of dates.
  const changeDates = ({ outward, inward }: TravelDates) =>
    search(results.updateDates({ outwardDateTime: outward, inwardDateTime: inward, isOutwardDateArrivalAt: false }));

  // A filter without onPress is shown but has nothing to run: the direct one when no direct
  // journey is expected, the carriers one while a search is loading. The carriers filter also
  // stays when there is nothing to choose from but some are still selected; otherwise that
  // selection could not be taken off.
  return (
    <SearchForm params={params} onPlacePress={(side) => void changePlace(side)} onSwap={() => search(results.swapOD())}>
      <SearchDates params={params} onChange={changeDates} />
      <SearchFilters>
        <DirectTravelFilter
          params={params}
          onPress={
            expectedResults(state)?.longDistance?.hasNoExpectedDirectJourney
              ? undefined
              : () => search(results.filterDirectJourney(!directJourneyOnly, reload))
          }
        />
        {trainExpected && <ViaTravelFilter params={params} onPress={() => void changeVia()} />}
        {(carriersToChoose.length > 0 || carriers.length > 0) && (
          <CarriersFilter params={params} onPress={status === 'loading' ? undefined : () => void changeCarriers()} />
        )}
      </SearchFilters>
    </SearchForm>
  );
}
