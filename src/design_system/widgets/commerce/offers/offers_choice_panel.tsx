import { useState } from 'react';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import type { Offer } from '#/sdk_model/offers/offer';
import { OfferCard } from './offer_card';
import css from './offers_choice_panel.module.css';

type Props = {
  offers: readonly Offer[];
  /** Whether they are for the way back. */
  isInward?: boolean;
  onChoose: (offer: Offer) => void;
  onSeeConditions: (offer: Offer) => void;
};

/** The fares of a journey, of which one at a time is open. */
export function OffersChoicePanel({ offers, isInward = false, onChoose, onSeeConditions }: Props) {
  const [open, setOpen] = useState(offers.length === 1 ? 0 : undefined);
  return (
    <ul className={css.offers}>
      {offers.map((offer, index) => {
        const { highlightOffer } = offer;
        const card = (
          <OfferCard
            offer={offer}
            isInward={isInward}
            isOpen={index === open}
            onToggle={(isOpen) => setOpen(isOpen ? index : undefined)}
            onChoose={() => onChoose(offer)}
            onSeeConditions={() => onSeeConditions(offer)}
          />
        );
        return (
          <li key={offer.id}>
            {highlightOffer ? (
              <HighlightCard type="promo" title={highlightOffer.title} text={highlightOffer.subtitle}>
                {card}
              </HighlightCard>
            ) : (
              card
            )}
          </li>
        );
      })}
    </ul>
  );
}
