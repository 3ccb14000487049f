/*
 * Builds one page of proposals out of a day's journeys, together with paging buttons, prices of
 * the week, filters and warnings. The wanted range is cut to what can still be taken and merged
 * into the search's shown range, and the state is saved. Cheapest price and buttons are then
 * worked out from the merged range, so the merge has to come before them. The prices of the week
 * go back to the day search once for each of seven days.
 */
import {
  BestPriceByDay,
  Filters,
  LongItineraryProposals,
  PaginationDescription,
  PaginationInformation,
} from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import {
  ProposalsExplanation,
  ProposalsExplanationParagraph,
  ProposalsExplanationSection,
  ProposalsSortExplanation,
} from '#/sdk_model/itinerary_results/proposals_sort_explanation';
import type { Texts } from '../labels';
import { idOf, instant, type Journey } from '../railway/journeys';
import { travelsOf } from '../railway/travels';
import type { Search } from '../state';
import { totalOf } from '../travelers';
import { pricesRangeOf } from './prices_range';
import { proposalOf } from './proposal';
import { salesOpeningFor } from './sales_opening';
import { type Ask, type Day, dayAfter, journeysOn } from './search_day';

/**
 * The answers that page backwards subtract this number too, so both sides have to share it.
 */
export const pageSize = 6;

/** A page of a day's journeys, and what stands around them. */
export function proposalsFrom(from: number, found: Day, search: Search, call: Ask, to?: number) {
  const { labels, state } = call;
  const { day, all, start, earliest, warnings } = found;
  const { texts } = labels;
  const today = state.now().toPlainDate();
  // Callers may pass a negative place or one before the first possible journey. Both are raised to
  // start here.
  const first = Math.max(start, from);
  const shown = all.slice(first, to ?? first + pageSize);
  // The last place is inclusive. A page without journeys gives a last place one below the first,
  // which the merge treats as nothing shown.
  search.shown = withPage(search.shown, { day, first, last: first + shown.length - 1 });
  state.save();

  // This covers what has been shown of the day so far, not just the new page. After places 0 to 5
  // and then 6 to 11 it looks at all twelve.
  const cheapest = cheapestOf(all.slice(search.shown.first, search.shown.last + 1), search, today);
  const isEnd = search.shown.last + 1 >= all.length;
  // Text comparison is enough for ISO dates. On the day of the earliest moment itself there is no
  // day before to go to.
  const hasDayBefore = day > earliest.toPlainDate().toString();
  const action = (changeDay: boolean, label: keyof Texts['pages']) =>
    new PaginationDescription({ changeDay, label: texts.pages[label] });
  // At either end of the day the button changes the day, otherwise it stays within it. The
  // transporter filters come from the whole day, including journeys that have left, while the
  // price range starts at the first possible one.
  const proposals = new LongItineraryProposals({
    bestPriceLabel: cheapest && labels.price(cheapest.price),
    bestPrices: bestPricesAround(found, search, call),
    filters: new Filters({
      transporterLabels: [...new Set(all.flatMap(({ rides }) => rides.map(({ train }) => texts.trains[train.mode])))],
    }),
    messages: [],
    pagination: new PaginationInformation({
      next: isEnd ? action(true, 'nextDay') : action(false, 'later'),
      previous:
        search.shown.first > start ? action(false, 'earlier') : hasDayBefore ? action(true, 'dayBefore') : undefined,
    }),
    pricesRange: search.coaches ? undefined : pricesRangeOf(all.slice(start), search, today, labels),
    proposals: shown.map((journey) => proposalOf(journey, search, today, labels)),
    proposalsExpirationDate: state.now().add({ minutes: 30 }),
    proposalsSortExplanation: sortExplanationIn(texts),
    warnings,
  });
  return { proposals, salesOpeningAlertSuggestion: salesOpeningFor(found, search, labels) };
}

const sortExplanationIn = ({ sort: { message, link, title, subtitle, text } }: Texts) =>
  new ProposalsSortExplanation({
    clickableMessage: link,
    explanation: new ProposalsExplanation({
      sections: [
        new ProposalsExplanationSection({
          paragraphs: [new ProposalsExplanationParagraph({ endParagraphBulletElements: [], text })],
          subtitle,
        }),
      ],
      title,
    }),
    message,
  });

/** The pages of a day form one piece, so that no journey comes twice. */
const withPage = (shown: Search['shown'], page: Search['shown']): Search['shown'] =>
  shown.day === page.day && shown.last >= shown.first
    ? { ...page, first: Math.min(shown.first, page.first), last: Math.max(shown.last, page.last) }
    : page;

/** A week of days to choose from, with the searched one in its middle unless that would begin in the past. */
function bestPricesAround({ day, earliest }: Day, search: Search, call: Ask): BestPriceByDay[] {
  const { labels, state } = call;
  // The later of two dates wins: three days before the searched one, or the day of the earliest
  // moment. For the 10th with an earliest moment on the 2nd the week runs from the 7th to the
  // 13th, and with one on the 9th it runs from the 9th to the 15th.
  const [firstDay = day] = [dayAfter(day, -3), earliest.toPlainDate().toString()].sort().reverse();
  return Array.from({ length: 7 }, (_, index) => {
    const other = dayAfter(firstDay, index);
    // The other days go through the same filters, but the warnings that arise there are left out.
    const { all, start } = journeysOn(other, search, call);
    const cheapest = cheapestOf(all.slice(start), search, state.now().toPlainDate());
    // A day on which nothing can be bought stands at midnight and has neither price nor proposal.
    const time = instant(Temporal.PlainDate.from(other), cheapest?.journey.departure ?? 0);
    return new BestPriceByDay({
      bestPriceDateTime: time,
      departureDay: other === day,
      label: labels.shortDay(time),
      priceLabel: cheapest && labels.price(cheapest.price),
      proposalId: cheapest && idOf(cheapest.journey),
    });
  });
}

/** The first that costs the least, of those with seats left. */
function cheapestOf(all: readonly Journey[], { travelers }: Search, today: Temporal.PlainDate) {
  // The price is taken from the first travel of a journey. Journeys without any travel drop out
  // here.
  const prices = all.flatMap((journey) => {
    const [travel] = travelsOf(journey);
    return travel ? { journey, price: totalOf(travel, travelers, today) } : [];
  });
  // Sorting is stable, so the earlier journey wins among equal prices: of 40, 25 and 25 the second
  // is taken. An empty list gives undefined.
  return prices.toSorted((a, b) => a.price - b.price)[0];
}
