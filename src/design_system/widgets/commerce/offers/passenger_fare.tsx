import { Icon } from '#/design_system/widgets/icons/icon';
import type { TravelerFare } from '#/sdk_model/offers/fares_and_fare_conditions';
import { Price } from '../price';
import css from './passenger_fare.module.css';

/** What one traveller pays, with their card and how flexible the fare is. */
export const PassengerFare = ({ fare }: { fare: TravelerFare }) => (
  <div className={css.fare}>
    <Icon name={fare.travelerIcon === 'PET' ? 'Typology/pet_circle' : 'Typology/avatar_circle'} />
    <div className={css.traveler}>
      <b>{fare.travelerDescription}</b>
      {fare.subtitles.map((subtitle, index) => (
        <span key={index}>{subtitle}</span>
      ))}
      {fare.complementaryLabel && <span>{fare.complementaryLabel}</span>}
    </div>
    {fare.priceLabel && <Price price={fare.priceLabel} size="large" />}
  </div>
);
