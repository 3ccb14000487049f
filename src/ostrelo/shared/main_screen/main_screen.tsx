/*
 * Lays out the frame around the tabs: the outlet for their pages, the floating cart and the bar.
 * The router's innermost stack decides whether the bar shows, and a sheet on top makes both cart
 * and bar inert. The bar's unread count comes from a cubit provided around it, while the router
 * keeps the active tab.
 */
import { lazy, Suspense } from 'react';
import { MainTabBar } from '#/design_system/widgets/navigation/main_tab_bar';
import { i18n } from '#/i18n';
import {
  AccountScreenRoute,
  AftersaleExchangeConfirmationScreenRoute,
  CancelPreReservedTravelConfirmationScreenRoute,
  CancellationFinalizeRefundScreenRoute,
  CatalogHomeScreenRoute,
  HomeScreenRoute,
  MyYearSummaryScreenRoute,
  SaleConfirmationScreenRoute,
  TripsAndTicketsScreenRoute,
} from '#/ostrelo/pages';
import { whenIdle } from '#/platform/idle';
import type { AnyPage } from '#/platform/router/page';
import { Outlet, useIsCovered, useNavigation, useRouter, useTabs } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { BottomNavigationCubit } from './bottom_navigation_cubit';
import css from './main_screen.module.css';

/** The pages that show the bar of tabs: the tabs' first ones, and those that end a purchase or a change. */
const withBar = new Set<AnyPage | undefined>([
  HomeScreenRoute,
  AccountScreenRoute,
  TripsAndTicketsScreenRoute,
  CatalogHomeScreenRoute,
  SaleConfirmationScreenRoute,
  CancellationFinalizeRefundScreenRoute,
  CancelPreReservedTravelConfirmationScreenRoute,
  AftersaleExchangeConfirmationScreenRoute,
  MyYearSummaryScreenRoute,
]);

const BottomNavigation = scope<BottomNavigationCubit>();
/**
 * Its code is fetched once the app is idle, so that it doesn't compete with the first page. Until
 * then the `Suspense` around it, which has no fallback, shows nothing.
 */
const FloatingCart = lazy(() => whenIdle().then(() => import('./floating_cart')));

/** The four tabs, each with its own pages, and the bar that leads to them. */
export default function MainScreen() {
  const router = useRouter();
  const hasBar = useNavigation(() => {
    // a question leaves what is around it as it was
    const page = router.innermost.entries.findLast(({ page }) => page.spec.as !== 'alert')?.page;
    // With Home below an alert, `findLast` skips the alert and finds Home, so the bar stays. If
    // there is nothing but alerts, `page` is undefined, which isn't in the set, and the bar goes.
    return withBar.has(page);
  });
  const isCovered = useIsCovered();

  // The bar is made inert rather than removed, so its cubit and the count outlive the pages
  // without a bar. The cart's container looks at `isCovered` alone, because the button itself
  // decides by page.
  return (
    <div className={css.screen} data-bar={hasBar} data-covered={isCovered}>
      <div className={css.tabs}>
        <Outlet />
      </div>
      <div className={css.cart} inert={isCovered}>
        <Suspense>
          <FloatingCart />
        </Suspense>
      </div>
      <div className={css.bar} inert={!hasBar || isCovered}>
        <Provide scope={BottomNavigation} create={() => new BottomNavigationCubit()}>
          <Bar />
        </Provide>
      </div>
    </div>
  );
}

/**
 * A component of its own, since `useScoped` finds the cubit only from below the `Provide`.
 */
function Bar() {
  const tabs = useTabs();
  const selected = useNavigation(() => tabs.active);
  const unreadMessages = useCubit(useScoped(BottomNavigation));
  // Tabs are known by position both in `selected` and in `onSelect`, so this array must keep the
  // order of the router's tabs.
  return (
    <MainTabBar
      label={i18n('navigation_home')}
      tabs={[
        tab(i18n('navigation_home'), 'to_travel'),
        tab(i18n('tripsAndTickets'), 'tickets'),
        tab(i18n('navigation_catalog'), 'offer'),
        { ...tab(i18n('navigation_account'), 'account'), count: unreadMessages },
      ]}
      selected={selected}
      onSelect={(index) => void tabs.select(index)}
    />
  );
}

/**
 * `tickets` becomes `NavigationAndAction/tickets_off`, and `NavigationAndAction/tickets_on` while
 * selected.
 */
const tab = (title: string, icon: string) => ({
  title,
  icon: `NavigationAndAction/${icon}_off` as const,
  selectedIcon: `NavigationAndAction/${icon}_on` as const,
});
