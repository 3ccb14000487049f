import { MainTabBar } from '#/design_system/widgets/navigation/main_tab_bar';
import { i18n } from '#/i18n';
import { Outlet, useIsCovered, useNavigation, useRouter, useTabs } from '#/platform/router/view';
import css from './main_screen.module.css';

/** The pages that show the bar of tabs: the tabs' first ones, and those that end a purchase or a change. */
const withBar = new Set([
  'HomeScreenRoute',
  'AccountScreenRoute',
  'TripsAndTicketsScreenRoute',
  'CatalogHomeScreenRoute',
  'SaleConfirmationScreenRoute',
  'CancellationFinalizeRefundScreenRoute',
  'CancelPreReservedTravelConfirmationScreenRoute',
  'AftersaleExchangeConfirmationScreenRoute',
  'MyYearSummaryScreenRoute',
]);

/** The four tabs, each with its own pages, and the bar that leads to them. */
export default function MainScreen() {
  const router = useRouter();
  const tabs = useTabs();
  const selected = useNavigation(() => tabs.active);
  const hasBar = useNavigation(() => withBar.has(router.innermost.top?.page.name ?? ''));
  const isCovered = useIsCovered();

  return (
    <div className={css.screen} data-bar={hasBar}>
      <div className={css.tabs}>
        <Outlet />
      </div>
      <div className={css.bar} inert={!hasBar || isCovered}>
        <MainTabBar
          label={i18n('navigation_home')}
          tabs={[
            tab(i18n('navigation_home'), 'to_travel'),
            tab(i18n('tripsAndTickets'), 'tickets'),
            tab(i18n('navigation_catalog'), 'offer'),
            tab(i18n('navigation_account'), 'account'),
          ]}
          selected={selected}
          onSelect={(index) => void tabs.select(index)}
        />
      </div>
    </div>
  );
}

const tab = (title: string, icon: string) => ({
  title,
  icon: `NavigationAndAction/${icon}_off` as const,
  selectedIcon: `NavigationAndAction/${icon}_on` as const,
});
