/*
 * Shows the journeys of one way and lets the search be changed around them. The page provides two
 * cubits, one for the results and one for the low price suggestion, and passes both to the
 * criteria above and the journeys below. Each change goes to the results cubit and returns as
 * state, which picks between loader, journeys and error, while useSearchOutcome handles outcomes
 * that lead to another page. The same page serves the way out and the way back, told apart by
 * selectedOutward.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { searchSummary } from '#/design_system/widgets/navigation/search/dates';
import { PaxSearchButton } from '#/design_system/widgets/navigation/search/search_criteria';
import { TabPanel, Tabs } from '#/design_system/widgets/navigation/tabs';
import { i18n } from '#/i18n';
import { doorToDoorPilot } from '#/ostrelo/flows/door_to_door/door_to_door_pilot';
import { selectTravelersPilot } from '#/ostrelo/flows/select_travelers/select_travelers_pilot';
import { announce } from '#/ostrelo/shared/announce';
import { mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import { expectedResults } from '#/ostrelo/shared/search/search_trip_state';
import { useSearchOutcome } from '#/ostrelo/shared/search/use_search_outcome';
import { useClose, useLeaving, useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { LowPriceAlertSuggestionCubit } from '../logic/low_price_alert_suggestion_cubit';
import { ShopResultsCubit } from '../logic/shop_results_cubit';
import { OfferBookingRouter, type ShopResults } from '../shop_pages';
import { shopPilot } from '../shop_pilot';
import { Criteria } from './criteria';
import { FoundTrips } from './found_trips';
import css from './shop_results_screen.module.css';

/**
 * The keys for the two cubits. Each opened page creates its own pair, so the way back, which is
 * pushed as another page, does not overwrite the results of the way out.
 */
const Results = scope<ShopResultsCubit>();
const LowPrices = scope<LowPriceAlertSuggestionCubit>();

/** The journeys found for one way: by train, or by coach and shared car. */
export default function ShopResultsScreen({ searchTripParams, results }: ShopResults) {
  return (
    <Provide scope={Results} create={() => new ShopResultsCubit(searchTripParams, results)}>
      <Provide scope={LowPrices} create={() => new LowPriceAlertSuggestionCubit()}>
        <Screen />
      </Provide>
    </Provide>
  );
}

/**
 * Functions rather than values, so the titles are translated when the tabs are drawn and not when
 * the module loads. `as const` keeps the ids as literals, which showTab needs for its type.
 */
const tabs = {
  train: () => ({ id: 'train', title: i18n('train'), icon: 'Transports/train' }) as const,
  bus: () => ({ id: 'bus', title: i18n('bus_carpooling'), icon: 'Transports/bus' }) as const,
};

function Screen() {
  const router = useRouter();
  const results = useScoped(Results);
  const lowPrices = useScoped(LowPrices);
  // Subscribes to the whole state. FoundTrips reads the results without a subscription and depends
  // on the redraw that this causes.
  const state = useCubit(results);
  const { status, searchParams: params } = state;
  const { trainExpected, destination, outwardDateTime, inwardDateTime, selectedOutward } = params;
  const found = expectedResults(state)?.longDistance;
  // Derived from the search and not stored, so the selected tab cannot disagree with the mode that
  // the cubit is in.
  const tab = trainExpected ? 'train' : 'bus';
  // Kept here because FoundTrips is unmounted while a search loads and when the tab changes; held
  // there, a closed alert would come back.
  const [hasVondoAlert, setHasVondoAlert] = useState(true);

  const close = useClose(OfferBookingRouter);
  // Going back from the way out closes the booking router and hands it the params as they are now,
  // changes made on this page included. On the way back selectedOutward is set, so nothing is
  // closed here and the callback returns false.
  useLeaving((how) => {
    if (how === 'back' && !selectedOutward) close(params);
    return how === 'back' && !selectedOutward;
  });

  useSearchOutcome(results, {
    onRecoverable: () => void router.back(),
    onUnrecoverable() {
      // Relies on being called for an error that carries an output; the two assertions would throw
      // otherwise.
      const { unrecoverablePath, simpleRedirectionType } = results.state.error!.output!;
      void mainScreenPilot.redirectOnError(router, unrecoverablePath, simpleRedirectionType);
    },
    // This page and the next are pushed on the parent router, so the screen has to be nested in
    // another one. The values come from the state passed in, not from the last render.
    shopAskInfoSuccess: (asking) =>
      shopPilot.showSelectPassengersScreen(router.parent!, asking.searchParams, expectedResults(asking)),
    doorToDoorDisplaySuccess: (planned) =>
      doorToDoorPilot.showDoorToDoorResult(router.parent!, {
        searchTripParams: planned.searchParams,
        results: expectedResults(planned),
      }),
    shopShowResultsSuccess: () => announce(i18n('accessibility_available_searchResult')),
  });

  // What had the focus may be gone while a search runs.
  const content = useRef<HTMLDivElement>(null);
  // Runs once the new content is in the page and before it is painted. When a focused element is
  // removed, the focus falls back to the body; it is then moved to the content, which tabIndex -1
  // makes focusable by script. Focus that is still on an element, such as a criterion, is left
  // alone.
  useLayoutEffect(() => {
    if (document.activeElement === document.body) content.current!.focus({ preventScroll: true });
  }, [status]);

  async function changeTravelers() {
    // Reads the cubit at the time of the press, and the empty object covers a search without
    // results.
    const { bikePanelInformations } = expectedResults(results.state)?.longDistance ?? {};
    const changed = await selectTravelersPilot.showEditTravelersScreen(router, { params, bikePanelInformations });
    // Leaving the travellers page without a change gives nothing to search for, so the results
    // stay as they are.
    if (changed) await results.updateSearchParams(changed.with({ forceShopResult: true }));
  }

  // The order matters. For coaches the suggestion is hidden before the switch, so it does not
  // linger while they load. For trains it is considered after showMode has finished, so
  // hasLowPriceAlert is read from the results of that switch.
  async function showTab(id: 'train' | 'bus') {
    if (id === 'bus') lowPrices.hideSuggestion();
    await results.showMode(id === 'train');
    if (id === 'train') lowPrices.mayShowSuggestion(results.hasLowPriceAlert);
  }

  // On the way back there is one tab, that of the present mode, so the mode cannot be changed
  // halfway through a trip. Loading is checked before `found`, which keeps earlier journeys from
  // showing during a search. The key makes FoundTrips start afresh when the mode changes; without
  // it, its list could keep the cubit built for the other mode.
  return (
    <Page
      {...searchSummary({
        place: destination?.place.label ?? '',
        time: (selectedOutward && inwardDateTime) || outwardDateTime,
        leg: selectedOutward ? 'inward' : 'outward',
      })}
      actions={<PaxSearchButton count={params.selectedTravelers.length} onPress={() => void changeTravelers()} />}
      header={<Criteria results={results} lowPrices={lowPrices} />}
      pinned={
        <Tabs
          label={i18n('search_results_title')}
          tabs={selectedOutward ? [tabs[tab]()] : [tabs.train(), tabs.bus()]}
          selected={tab}
          onSelect={(id) => void showTab(id)}
        />
      }
    >
      <div ref={content} tabIndex={-1} className={css.content}>
        <TabPanel tab={tab}>
          {status === 'loading' ? (
            <ContentLoader loading />
          ) : found ? (
            <FoundTrips
              key={tab}
              found={found}
              results={results}
              lowPrices={lowPrices}
              onCloseVondoAlert={hasVondoAlert ? () => setHasVondoAlert(false) : undefined}
            />
          ) : (
            <ErrorView title={i18n('genericErrorTitle')} text={i18n('genericErrorSubtitle')}>
              <Button action={results.initOD}>{i18n('retry')}</Button>
            </ErrorView>
          )}
        </TabPanel>
      </div>
    </Page>
  );
}
