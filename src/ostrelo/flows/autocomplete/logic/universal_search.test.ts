/*
 * Sends questions from an open search screen and checks which pages are left in view. Each test
 * begins with a fresh backend, the home page and the search sheet on top of it, so the expected
 * lists also show that the sheet has gone.
 */
import { beforeEach, expect, test } from 'vitest';
import { appRouter, openLink } from '#/ostrelo/app_router';
import { AutocompleteRouter, AutocompleteScreenRoute } from '#/ostrelo/pages';
import { permissions } from '#/platform/permissions';
import { preferences } from '#/platform/preferences';
import { connectBackend, type TestBackend } from '#test/backend';
import { askBackend } from './universal_search';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await preferences().opened;
  permissions.use({ ...permissions(), status: async () => 'denied' });
  await openLink('/');
  // Not awaited, as a push settles with the result of the sheet; the poll below waits for the
  // screen instead.
  void appRouter().push(AutocompleteRouter(AutocompleteScreenRoute()));
  await expect.poll(pagesInView, { timeout: 10_000 }).toEqual(['AutocompleteScreenRoute']);
});
const pagesInView = () => appRouter().innermost.entries.map(({ page }) => page.name);

test.each([
  ['Rennes – Lyon', ['HomeScreenRoute', 'SelectTravelersScreenRoute']],
  ['Où est mon billet ?', ['BotModalRoute']],
])('"%s" leads to %s', async (question, pages) => {
  await askBackend(appRouter().innermost, question);
  expect(pagesInView()).toEqual(pages);
});

test.each(['SEARCH', 'STATION_BOARDS', 'SIMPLE'])(
  'a redirection of the type %s that says no more leads home',
  async (type) => {
    // The answer carries no more than a type, an id and a delay, so there is nothing to open a
    // page with.
    backend.answer('/api/v1/search', { redirection: { delay: 0, id: 'a', type } });
    await askBackend(appRouter().innermost, 'x');
    expect(pagesInView()).toEqual(['HomeScreenRoute']);
  },
);
