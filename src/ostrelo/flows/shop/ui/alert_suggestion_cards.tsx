/*
 * Draws two cards that offer an alert, both through one shared highlight card. The first reads its
 * visibility from the cubit it is given, so whoever holds that cubit decides when it shows. The
 * second has no such state: it is drawn for as long as its parent renders it, and the parent has
 * to drop it when it is closed. Following a link pushes the page where the alert is set up.
 */
import { useEffect } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { i18n } from '#/i18n';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { LowPriceAlertCreationOdScreenRoute, VondoAlertSelectionScreenRoute } from '#/ostrelo/pages';
import { useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { homeSdk } from '#/sdk/home_sdk';
import type { VondoAlertSuggestion } from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import type { LowPriceAlertSuggestionCubit } from '../logic/low_price_alert_suggestion_cubit';

/** Offers to watch the prices for those who seem to look for a low one. */
export function LowPriceAlertSuggestionCard({ suggestion }: { suggestion: LowPriceAlertSuggestionCubit }) {
  const router = useRouter();
  const isShown = useCubit(suggestion);

  // Ends with the same restoreSuggestion as the close button, so both ways out treat the cubit
  // alike. The push is not awaited, so the cubit is told while the creation page opens, not after
  // it closes.
  function create() {
    void router.push(LowPriceAlertCreationOdScreenRoute());
    suggestion.restoreSuggestion();
  }

  return (
    isShown && (
      <SuggestionCard
        text={i18n('lowPriceAlert_suggestion')}
        link={i18n('lowPriceAlert_createAlert')}
        onPress={create}
        onClose={suggestion.restoreSuggestion}
      />
    )
  );
}

type VondoProps = {
  suggestion: VondoAlertSuggestion;
  /** The backend no longer suggests it either. */
  onClose: () => void;
};

/** Offers to look out for seats that a travel pass pays for. */
export function VondoAlertSuggestionCard({ suggestion, onClose }: VondoProps) {
  const router = useRouter();
  // Runs after the first render and again when `suggestion` is another object, so a plain redraw
  // sends no further event.
  useEffect(() => trackingService().trackPushEvents('PushAlerteVondo'), [suggestion]);

  return (
    <SuggestionCard
      text={suggestion.description}
      link={suggestion.initButtonLabel}
      onPress={() => void router.push(VondoAlertSelectionScreenRoute())}
      onClose={() => {
        // The SDK gets the component's id first, then the parent is told, as nothing in this card
        // would make it disappear.
        homeSdk().hideComponent(suggestion.componentId);
        onClose();
      }}
    />
  );
}

type Props = { text: string; link: string; onPress: () => void; onClose: () => void };

const SuggestionCard = ({ text, link, onPress, onClose }: Props) => (
  <HighlightCard
    type="tips"
    title={i18n('home_incitement_title')}
    text={text}
    onClose={onClose}
    links={
      <LinkButton arrow="right" action={onPress}>
        {link}
      </LinkButton>
    }
  />
);
