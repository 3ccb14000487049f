import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { WeeklyChoice } from '#/design_system/widgets/commerce/search/weekly_choice';
import { Alert } from '#/design_system/widgets/components/alert';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Illustration } from '#/design_system/widgets/icons/illustration';
import { InfoMessageCard } from '#/design_system/widgets/shapes/info_message_card';
import { LinkCard } from '#/design_system/widgets/shapes/link_card';
import { cardOfBanner } from '#/design_system/widgets/shapes/message_content';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { formatTime } from '#/i18n/dates';
import { InformationBannersModalRoute, InformationBannersModalRouter } from '#/ostrelo/pages';
import { SaleOpeningAlertCard } from '#/ostrelo/shared/sales_alert/sale_opening_alert_card';
import { whenIdle } from '#/platform/idle';
import { useRouter } from '#/platform/router/view';
import type { VondoAlertSuggestion } from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import type { InformationBannerItem } from '#/sdk_model/itinerary_results/information_banner_item';
import type { ItineraryDisruptions, ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { BestPriceByDay } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import type { PricesRange } from '#/sdk_model/itinerary_results/prices_range';
import type { DateTime } from '#/sdk_model/model';
import type { FoundProposals } from './more_proposals';
import { MoreTravelButton } from './more_travel_button';
import { ProposalItem } from './proposal_item';
import { SortExplanation } from './sort_explanation';
import css from './train_result_view.module.css';

type Props = {
  found: FoundProposals;
  loading: 'loadingPrevious' | 'loadingNext' | undefined;
  onLoadMore: (isNext: boolean) => Promise<void>;
  /** When the passenger wants to travel: other days are searched for the same hour. */
  time: DateTime;
  onLoadDate: (date: DateTime, isWeekly: boolean) => void;
  /** Hears that earlier or later proposals are asked for. */
  onMore?: () => void;
  onSelect: (proposal: ItineraryProposal) => void;
  onDisruptionsPress: (disruptions: ItineraryDisruptions) => void;
  onPricesPress?: ((prices: PricesRange) => void) | undefined;
  /** Leads to coaches and shared cars. */
  onBusCarpoolingPress?: (() => void) | undefined;
  informationBanners?: readonly InformationBannerItem[] | undefined;
  /** Suggests an alert for low prices, where the proposals allow for one. */
  lowPriceAlert?: ReactNode;
  suggestVondoAlert?: (suggestion: VondoAlertSuggestion) => ReactNode;
  /** Stands among the proposals. */
  ad?: ReactNode;
};

/** The proposals of a day with the other days, and with what the backend has to say about them. */
export function TrainResultView({ found, loading, onLoadMore, time, onLoadDate, ...view }: Props) {
  const router = useRouter();
  const list = useRef<HTMLUListElement>(null);
  const {
    proposals = [],
    bestPrices = [],
    bestPriceLabel,
    isEligibleToLowPriceAlertSuggestion,
    pagination,
    pricesRange,
    proposalsSortExplanation,
  } = found.proposals ?? {};
  const { onSelect, onDisruptionsPress, onPricesPress, onBusCarpoolingPress } = view;

  const best = bestPrices.find(({ departureDay }) => departureDay)?.proposalId;
  const place = proposals.findIndex(({ id }) => id === best);
  // The lowest price of the day comes into view with the proposal before it, unless the page opens with it anyway.
  const isScrolled = place > 0;
  // With fewer than four below it, the page would end before it can stand at the top, and jump.
  const first = Math.max(0, Math.min(place - 1, proposals.length - 4));
  // What isn't in view at first waits until the rest is painted.
  const [isWhole, setWhole] = useState(false);
  useEffect(() => void whenIdle().then(() => setWhole(true)), []);
  const drawn = isWhole ? proposals : proposals.slice(first, first + (isScrolled ? 2 : 1));

  useLayoutEffect(() => {
    if (isScrolled) list.current!.children[isWhole ? first : 0]!.scrollIntoView({ behavior: 'instant' });
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- from then on the passenger decides what is in view
  }, [isWhole]);

  async function loadMore(isNext: boolean) {
    const isOtherDay = pagination?.[isNext ? 'next' : 'previous']?.changeDay;
    if (isOtherDay) {
      const message = isNext ? i18n('shopResultScreen_nextDay_warning') : i18n('shopResultScreen_previousDay_warning');
      void router.push(Alert({ message, choices: { ok: i18n('ok') } }));
    }
    view.onMore?.();
    await onLoadMore(isNext);
    // Keys and screen readers go on with the first of the new ones.
    if (isNext && !isOtherDay) {
      setTimeout(() =>
        list.current?.children[proposals.length]?.querySelector('button')?.focus({ preventScroll: true }),
      );
    }
  }

  const more = (isNext: boolean) => {
    const page = proposals.length ? pagination?.[isNext ? 'next' : 'previous'] : undefined;
    return (
      page && (
        <MoreTravelButton
          label={page.label}
          direction={isNext ? 'down' : 'up'}
          loading={loading === (isNext ? 'loadingNext' : 'loadingPrevious')}
          onPress={loading ? undefined : () => void loadMore(isNext)}
        />
      )
    );
  };

  return (
    <div className={css.results} data-whole={isWhole}>
      {isScrolled && !isWhole ? (
        <div /> // with its gap, the tabs above are pinned already
      ) : (
        <>
          {bestPrices.length > 0 && (
            <WeeklyChoice
              days={bestPrices.map((day) => ({
                label: day.label,
                spoken: formatTime(day.bestPriceDateTime, 'technical_shopDayChoiceDateFormat'),
                price: day.priceLabel,
              }))}
              selected={placeOfDay(bestPrices)}
              onSelect={(index) => onLoadDate(dateOf(bestPrices[index]!, time), false)}
              onReselect={(index) => onLoadDate(dateOf(bestPrices[index]!, time), true)}
            />
          )}
          {isEligibleToLowPriceAlertSuggestion && view.lowPriceAlert}
          {proposalsSortExplanation?.message && proposals.length > 0 && (
            <SortExplanation of={proposalsSortExplanation} />
          )}
          <Remarks of={found} {...view} />
          {more(false)}
        </>
      )}
      {proposals.length > 0 ? (
        <ul ref={list} className={css.proposals}>
          {withKeys(drawn).map(([key, proposal], index) => (
            <li key={key}>
              <ProposalItem {...{ proposal, bestPriceLabel, onSelect, onDisruptionsPress }} />
              {isWhole && index === Math.min(proposals.length, 3) - 1 && view.ad}
            </li>
          ))}
        </ul>
      ) : (
        !found.salesOpeningAlertSuggestion && (
          <ErrorView
            title={i18n('itineraryLongDistanceResults_noProposal')}
            text={i18n('itineraryLongDistanceResults_modifyCriteria')}
            illustration="no_train"
          />
        )
      )}
      {isWhole && more(true)}
      {isWhole && pricesRange?.pricesRangeDetails && onPricesPress && (
        <LinkCard
          title={pricesRange.actionTitle}
          linkLabel={pricesRange.actionLabel}
          picture={<Picture name="tickets" />}
          onPress={() => onPricesPress(pricesRange)}
        />
      )}
      {isWhole && onBusCarpoolingPress && (
        <LinkCard
          title={i18n('bus_carpooling_push')}
          linkLabel={i18n('bus_carpooling_push_button')}
          picture={<Picture name="bus_carpooling" />}
          onPress={onBusCarpoolingPress}
        />
      )}
    </div>
  );
}

type RemarksProps = { of: FoundProposals } & Pick<Props, 'informationBanners' | 'suggestVondoAlert'>;

/** What the backend has to say about the day. */
function Remarks({ of: found, informationBanners = [], suggestVondoAlert }: RemarksProps) {
  const router = useRouter();
  const { proposals, salesOpeningAlertSuggestion, vondoAlertSuggestion } = found;
  return (
    <>
      {proposals?.messages.map(({ message }, index) => (
        <InfoMessageCard key={index} tone="positive" text={message} />
      ))}
      {proposals?.warnings.map(({ title, description, link }, index) => (
        <InfoMessageCard
          key={index}
          tone="warning"
          title={title}
          text={description}
          linkLabel={link?.title}
          onPress={link && (() => void tryLaunchUrl(link.url, router))}
        />
      ))}
      {informationBanners.map((banner, index) => (
        <InfoMessageCard
          key={index}
          {...cardOfBanner(banner)}
          onPress={() => void router.push(InformationBannersModalRouter(InformationBannersModalRoute()))}
        />
      ))}
      {salesOpeningAlertSuggestion && <SaleOpeningAlertCard suggestion={salesOpeningAlertSuggestion} />}
      {vondoAlertSuggestion && suggestVondoAlert?.(vondoAlertSuggestion)}
    </>
  );
}

const Picture = ({ name }: { name: string }) => (
  <div className={css.picture}>
    <Illustration name={name} />
  </div>
);

function placeOfDay(days: readonly BestPriceByDay[]): number | undefined {
  const place = days.findIndex(({ departureDay }) => departureDay);
  return place < 0 ? undefined : place;
}

const dateOf = ({ departureDay, bestPriceDateTime }: BestPriceByDay, { hour }: DateTime): DateTime =>
  departureDay ? bestPriceDateTime : bestPriceDateTime.startOfDay().with({ hour });

/** The backend may send a proposal again with a later page. */
function withKeys(proposals: readonly ItineraryProposal[]) {
  const counts = new Map<string, number>();
  return proposals.map((proposal) => {
    const count = counts.get(proposal.id) ?? 0;
    counts.set(proposal.id, count + 1);
    return [`${proposal.id} ${count}`, proposal] as const;
  });
}
