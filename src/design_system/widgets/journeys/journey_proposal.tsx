import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import { i18n } from '#/i18n';
import css from './journey_proposal.module.css';

type Props = { departureTime: string; arrivalTime: string; origin: string; destination: string; price: string };

/** One suggested journey, small enough to stand in a button. */
export const JourneyProposal = ({ departureTime, arrivalTime, origin, destination, price }: Props) => (
  <span className={css.proposal}>
    <span className={css.ends}>
      <Caption label={i18n('departure')} text={departureTime} />
      <Caption label={i18n('arrival')} text={arrivalTime} />
    </span>
    <span className={css.mark}>
      <Icon name="Divers/circle_outline" size={14} />
      <span />
      <Icon name="Mobility/geolocation" size={18} />
    </span>
    <span className={css.ends}>
      <Caption label={`${i18n('pricingLoriqOriginStation_placeHolder')} :`} text={origin} />
      <Caption label={`${i18n('pricingLoriqDestinationStation_placeHolder')} :`} text={destination} />
    </span>
    <b>
      <Spoken as={toAccessibilityAmount(price)}>{price}</Spoken>
    </b>
  </span>
);

const Caption = ({ label, text }: { label: string; text: string }) => (
  <span>
    <Spoken as={`${label} ${text}`}>{text}</Spoken>
  </span>
);
