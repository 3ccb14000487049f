import { IconId, Pictogram } from '#/sdk_model/common/icons_and_links';
import { DiscountCardPush } from '#/sdk_model/itinerary_results/discount_card_push';
import { CommercialPushCard } from './commercial_push_card';

const push = new DiscountCardPush({
  applyDiscountLabel: 'Ajouter la carte',
  description: 'Voyagez toute l’année à prix réduit.',
  discountDescription: '30 % de réduction sur ce trajet',
  discountLabel: '-30 %',
  pictogram: new Pictogram({ color: '#F2970F', icon: new IconId({ iconGroup: 'Payment', iconName: 'card_discount' }) }),
  price: '49 €',
  priceLabel: 'par an',
  title: 'Carte Avantage',
  toggledSnackLabel: '',
  toggledWarningLabel: '',
});
const price = <b>49 €</b>;

export const WithLink = () => (
  <CommercialPushCard push={push} price={price} linkLabel="En savoir plus" onApply={() => {}} />
);
export const WithSwitch = () => <CommercialPushCard push={push} price={price} onApply={() => {}} />;
