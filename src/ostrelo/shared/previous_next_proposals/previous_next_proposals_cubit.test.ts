import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SdkError } from '#/sdk/sdk_error';
import type { SdkResponse } from '#/sdk/sdk_response';
import { type ItineraryLongDistance, ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import body from '#/sdk_model/itinerary_results/long_distance_search.body.json';
import {
  type LongItineraryProposals,
  PaginationDescription,
  PaginationInformation,
} from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import type { FoundProposals } from './more_proposals';
import { PreviousNextProposalsCubit } from './previous_next_proposals_cubit';

const sample = (ItineraryOutput.read(body).longDistance as ItineraryLongDistance).proposals!;
const more = (changeDay: boolean) => new PaginationDescription({ changeDay, label: '' });

/** A page of proposals with these ids. */
const pageOf = (ids: string, changes: Partial<LongItineraryProposals> = {}, changeDay = false) =>
  sample.rebuild({
    pagination: new PaginationInformation({ next: more(changeDay), previous: more(changeDay) }),
    proposals: Array.from(ids, (id) => sample.proposals[0]!.rebuild({ id })),
    proposalsExpirationDate: undefined,
    ...changes,
  });
const idsOf = ({ state }: PreviousNextProposalsCubit) => state.proposals?.proposals.map(({ id }) => id).join('');

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Options = ConstructorParameters<typeof PreviousNextProposalsCubit>[1];
function listOf(proposals: LongItineraryProposals | undefined, answer: SdkResponse<FoundProposals>, options = {}) {
  const ask = vi.fn<Options['more']>(async () => answer);
  const onNewProposals = vi.fn<NonNullable<Options['onNewProposals']>>();
  const list = new PreviousNextProposalsCubit({ proposals }, { more: ask, onNewProposals, ...options });
  const statuses: string[] = [];
  list.listen(({ status }) => statuses.push(status));
  return { list, ask, onNewProposals, statuses };
}

test('pages are joined in their order, and what tells about all of them is the newest', async () => {
  const first = pageOf('AB', { bestPriceLabel: '10 €', isEligibleToLowPriceAlertSuggestion: true });
  const page = pageOf('BC', { bestPriceLabel: '8 €', isEligibleToLowPriceAlertSuggestion: false });
  const { list, onNewProposals, statuses } = listOf(first, { response: { proposals: page } });
  await list.nextProposals();
  await list.previousProposals();
  expect(idsOf(list)).toBe('BCABBC');
  expect(list.state.proposals).toMatchObject({ bestPriceLabel: '8 €', isEligibleToLowPriceAlertSuggestion: true });
  expect(onNewProposals).toHaveBeenLastCalledWith(list.state.proposals);
  expect(statuses).toEqual(['loadingNext', 'shown', 'loadingPrevious', 'shown']);
});

test('an empty page only tells that there are no more', async () => {
  const { list, onNewProposals } = listOf(pageOf('A'), { response: {} });
  await list.nextProposals();
  expect(idsOf(list)).toBe('A');
  expect(list.state.proposals?.pagination).toEqual(new PaginationInformation({}));
  expect(onNewProposals).not.toHaveBeenCalled();
});

test('a failure keeps the list, and one can ask again', async () => {
  const { list, ask, statuses } = listOf(pageOf('A'), { error: new SdkError('connectivityError') });
  await list.nextProposals();
  expect(list.state).toMatchObject({ status: 'failure', error: { type: 'connectivityError' } });
  ask.mockResolvedValue({ response: { proposals: pageOf('B') } });
  await list.nextProposals();
  expect(idsOf(list)).toBe('AB');
  expect(statuses).toEqual(['loadingNext', 'failure', 'loadingNext', 'shown']);
});

test('another day replaces the list, unless the whole search moves there', async () => {
  const answer = { response: { proposals: pageOf('B') } };
  const exchange = listOf(pageOf('A', {}, true), answer);
  await exchange.list.nextProposals();
  expect(idsOf(exchange.list)).toBe('B');
  expect(exchange.statuses).toEqual(['loadingNewDay', 'shown']);

  const onChangeDay = vi.fn();
  const shop = listOf(pageOf('A', {}, true), answer, { onChangeDay });
  await shop.list.previousProposals();
  expect(onChangeDay).toHaveBeenCalledWith(false);
  expect(shop.ask).not.toHaveBeenCalled();

  const always = listOf(pageOf('A'), answer, { isTrainExchange: true });
  await always.list.nextProposals();
  expect(idsOf(always.list)).toBe('B');
});

test('the list expires with its first page, and is then over', async () => {
  const proposalsExpirationDate = Temporal.Now.zonedDateTimeISO().add({ minutes: 10 });
  const { list } = listOf(pageOf('A', { proposalsExpirationDate }), { response: { proposals: pageOf('B') } });
  const usual = listOf(undefined, { response: {} }).list;
  const closed = listOf(undefined, { response: {} }).list;
  closed.close();
  vi.advanceTimersByTime(9 * 60_000);
  await list.nextProposals();
  const late = list.nextProposals();
  vi.advanceTimersByTime(60_000);
  await late;
  expect([list, usual].map(({ state }) => state.status)).toEqual(['expired', 'shown']);
  vi.advanceTimersByTime(20 * 60_000);
  expect([usual, closed].map(({ state }) => state.status)).toEqual(['expired', 'shown']);
});
