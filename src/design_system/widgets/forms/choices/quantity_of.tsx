import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './quantity_of.module.css';

type Props = {
  /** Of what, in the backend's words. */
  typology: string;
  count: number;
  size?: 'large' | 'small';
};

const kinds = {
  TICKET: ['Payment/tickets_circle', 'ticketCount'],
  PET: ['Typology/pet_circle', 'petCount'],
  BIKE: ['Typology/bike_circle', 'bikeCount'],
  LUGGAGE: ['Typology/bike_circle', 'luggageCount'],
  TRAVELER: ['Typology/avatar_circle', 'passengerCount'],
} as const;
const kindOf = (typology: string) => kinds[typology as keyof typeof kinds] ?? kinds.TRAVELER;

/** "2 passagers": how screen readers say a quantity. */
export const spokenQuantity = (typology: string, count: number): string => i18n(kindOf(typology)[1], count);

/** How many of them travel, or are bought. */
export function QuantityOf({ typology, count, size = 'large' }: Props) {
  return (
    <span className={css.quantity} data-size={size}>
      <Icon name={kindOf(typology)[0]} size={size === 'large' ? 24 : 16} />
      <Spoken as={spokenQuantity(typology, count)}>x{count}</Spoken>
    </span>
  );
}
