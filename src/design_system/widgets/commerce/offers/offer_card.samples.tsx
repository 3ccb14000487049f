import { useState } from 'react';
import type { Offer } from '#/sdk_model/offers/offer';
import { discountedOffer, exchangeOffer, standardOffer } from '../sample_sales';
import { OfferCard } from './offer_card';

const nothing = () => {};

function Card({ offer, isOpenAtFirst = false }: { offer: Offer; isOpenAtFirst?: boolean }) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return <OfferCard offer={offer} isOpen={isOpen} onToggle={setOpen} onChoose={nothing} onSeeConditions={nothing} />;
}

export const Folded = () => <Card offer={standardOffer} />;
export const DiscountedWithMessages = () => <Card offer={discountedOffer} />;
export const Open = () => <Card offer={discountedOffer} isOpenAtFirst />;
export const Exchange = () => <Card offer={exchangeOffer} isOpenAtFirst />;
