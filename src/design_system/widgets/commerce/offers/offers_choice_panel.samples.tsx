import { discountedOffer, promotedOffer, standardOffer } from '../sample_sales';
import { OffersChoicePanel } from './offers_choice_panel';

const nothing = () => {};

export const Several = () => (
  <OffersChoicePanel
    offers={[promotedOffer, standardOffer, discountedOffer]}
    onChoose={nothing}
    onSeeConditions={nothing}
  />
);
export const OneIsOpen = () => (
  <OffersChoicePanel offers={[standardOffer]} isInward onChoose={nothing} onSeeConditions={nothing} />
);
