/*
 * Checks how a link becomes a page, in two separate parts. The first looks a path up in the app's
 * list of routes and spells out the whole chain found, from the outermost router to the page. The
 * second checks how paths of the web site are rewritten into paths of the app.
 */
import { expect, test } from 'vitest';
import type { Route } from '#/platform/router/page';
import { routeTo } from '#/platform/router/tree';
import { appRouter } from './app_router';
import { pathOf } from './deep_links';

/**
 * Writes a route as its name, its arguments after colons, then its children, outermost first.
 * /trips/detail?tripId=b&x=c ends in TripDetailFromStorageScreenRoute:b, as x is no parameter of
 * that page.
 */
const nameOf = ({ page, args, children }: Route): string => {
  const given = Object.values<string>(args ?? {}).map((value) => `:${value}`);
  return [page.name + given.join(''), ...children.map(nameOf)].join(' ');
};

// Nothing is opened here, so no guard has a say: /catalogue/networks finds its page without a
// catalog. A path that leads nowhere falls back to the first page of its tab, or to home.
test.each([
  ['/', 'MainScreenRoute HomeTabRouter HomeScreenRoute'],
  ['/traffic_info', 'MainScreenRoute HomeTabRouter HomeScreenRoute TrafficInfoScreenRoute'],
  [
    '/trips/detail?tripId=b&x=c',
    'MainScreenRoute TripsTabRouter TripsAndTicketsScreenRoute TripDetailFromStorageScreenRoute:b',
  ],
  ['/station_boards', 'MainScreenRoute HomeTabRouter HomeScreenRoute'],
  ['/trips', 'MainScreenRoute TripsTabRouter TripsAndTicketsScreenRoute'],
  ['/trips/no-such-page', 'MainScreenRoute TripsTabRouter TripsAndTicketsScreenRoute'],
  ['/trips/trip_detail', 'MainScreenRoute TripsTabRouter TripsAndTicketsScreenRoute'],
  ['/account/x/y', 'MainScreenRoute AccountTabRouter AccountScreenRoute'],
  ['/catalogue/x', 'MainScreenRoute CatalogTabRouter CatalogHomeScreenRoute'],
  ['/no-such-page', 'MainScreenRoute HomeTabRouter HomeScreenRoute'],
  ['/hotnews', 'MainScreenRoute HomeTabRouter HomeScreenRoute'],
  ['/tutorial', 'TutorialModalRouter TutorialModalRoute'],
  ['/in_app_chat/chat/abc', 'InAppChatRoute InAppChatScreenRoute:abc'],
  ['/favorites/edit', 'MainScreenRoute HomeTabRouter HomeScreenRoute FavoritesScreenRoute:edit'],
  ['/catalogue/payg/trip', 'MainScreenRoute CatalogTabRouter CatalogHomeScreenRoute'],
  ['/catalogue/networks', 'MainScreenRoute CatalogTabRouter CatalogHomeScreenRoute CatalogPageNetworksScreenRoute:*'],
  ['/account/personal-info/edit', 'MainScreenRoute AccountTabRouter AccountScreenRoute AccountPersonalInfoScreenRoute'],
])('the link %s opens %s', (link, pages) => {
  expect(nameOf(routeTo(appRouter().list, link)!)).toBe(pages);
});

// One language prefix is dropped at most, and it stays where a page of offers has it in its path.
// Text after the question mark is left alone.
test.each([
  ['/fr-fr/train/bons-plans/paris-lyon', '/train/bons-plans/paris-lyon'],
  ['/fr-be/train/bons-plans/paris-lyon', '/fr-be/train/bons-plans/paris-lyon'],
  ['/FR-BE/train/bons-plans/x', '/train/bons-plans/x'],
  ['/es-es/ofertas/x?origin=a', '/es-es/ofertas/x?origin=a'],
  ['/de-de/topangebote/x/y', '/topangebote/x/y'],
  ['/app/home/trips', '/trips'],
  ['/fr-fr/en-gb/trips', '/en-gb/trips'],
  ['/en-gb/home', '/home'],
  ['/home/', '/'],
  ['/search?next=/home/abc', '/search?next=/home/abc'],
  ['/fr-fr/app/account?wiz_source=news', '/account?wiz_source=news'],
])('the web site’s path %s is %s here', (link, path) => expect(pathOf(link)).toBe(path));
