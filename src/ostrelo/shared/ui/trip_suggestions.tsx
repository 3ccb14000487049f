import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { i18n } from '#/i18n';
import type { R30, TripSummaryConsultation } from '#/sdk_model/trips/trip_summary_consultation';

type Props = {
  trip: TripSummaryConsultation;
  onFirstClass: (tripId: string) => void;
  onDelay: (delay: R30) => void;
  onExchange: () => void;
  /** Hears which one is not wanted any more. */
  onClose: (componentId: string) => void;
};

/** What the backend suggests for a trip: a better class, a claim for a delay, another train. */
export function TripSuggestions({ trip, onFirstClass, onDelay, onExchange, onClose }: Props) {
  const { firstClassUpsell, r30, proactiveExchange } = trip;
  const suggestions = [
    {
      type: 'promo',
      title: i18n('cart_discountCardPush_highlightTitle'),
      block: firstClassUpsell,
      open: () => onFirstClass(trip.id),
    },
    { type: 'tips', title: i18n('lineMaps_info_title'), block: r30, open: () => onDelay(r30!) },
    {
      type: 'proactivity',
      title: i18n('expressInward_maybeUseFull'),
      block: proactiveExchange,
      open: onExchange,
    },
  ] as const;
  return suggestions.map(
    ({ type, title, block, open }) =>
      block && (
        <HighlightCard
          key={type}
          type={type}
          title={title}
          text={block.suggestionTitle}
          onClose={() => onClose(block.componentId)}
          links={
            <LinkButton arrow="right" action={open}>
              {block.actionLabel}
            </LinkButton>
          }
        />
      ),
  );
}
