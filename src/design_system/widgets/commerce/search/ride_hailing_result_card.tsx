import { Expandable } from '#/design_system/widgets/components/expandable';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Button } from '#/design_system/widgets/forms/button';
import { QuantityOf, spokenQuantity } from '#/design_system/widgets/forms/choices/quantity_of';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from '#/design_system/widgets/shapes/card';
import { Logo } from '#/design_system/widgets/shapes/logo';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import { formatPaxSemantics } from '#/i18n/formatter';
import { accessibleNavigation } from '#/platform/accessibility';
import type { ProposalResponse } from '#/sdk_model/places/ride_hailing_proposals';
import { Picture } from '../catalog/picture';
import { Price } from '../price';
import css from './ride_hailing_result_card.module.css';

type Props = {
  proposal: ProposalResponse;
  isOpen: boolean;
  onPress: () => void;
  onChoose: () => void;
  onSeeTerms: () => void;
};

/** A taxi or a car with driver. A tap opens what can be done with the offer. */
export function RideHailingResultCard({ proposal, isOpen, onPress, onChoose, onSeeTerms }: Props) {
  const { supplierLogoUrl, label, carWithDriverAttributes: car, price, etaLabel } = proposal;
  const isAlwaysOpen = accessibleNavigation().isOn;
  const capacities = [
    ['TRAVELER', car.passengerCapacity],
    ['LUGGAGE', car.luggageCapacity ?? 0],
  ] as const;
  const shown = capacities.filter(([, count]) => count > 0);
  const offer = (
    <>
      <span className={css.offer}>
        <span className={css.logo} aria-hidden>
          <Logo>
            <Picture address={supplierLogoUrl} fit="contain" />
          </Logo>
        </span>
        <span className={css.name}>
          <b>{label}</b>
          {car.category?.label}
        </span>
        <Price price={price.label} />
      </span>
      <Separator />
      <span className={css.details}>
        {etaLabel && (
          <Spoken as={etaLabel.semanticContent}>
            <span className={css.prefix}>{etaLabel.prefix}</span>
            {etaLabel.content}
          </Spoken>
        )}
        <span className={css.capacities}>
          <Spoken as={formatPaxSemantics(shown.map(([kind, count]) => spokenQuantity(kind, count)))}>
            {shown.map(([kind, count]) => (
              <QuantityOf key={kind} typology={kind} count={count} size="small" />
            ))}
          </Spoken>
        </span>
      </span>
    </>
  );
  return (
    <Card
      header={
        <>
          {isAlwaysOpen ? (
            <div className={css.head}>{offer}</div>
          ) : (
            <button type="button" className={css.head} aria-expanded={isOpen} onClick={onPress}>
              {offer}
            </button>
          )}
          <Expandable open={isOpen || isAlwaysOpen}>
            <div className={css.actions}>
              <Button action={onChoose}>{i18n('rideHailingChooseOffer')}</Button>
              <LinkButton action={onSeeTerms}>{i18n('rideHailingSeeTerms')}</LinkButton>
            </div>
          </Expandable>
        </>
      }
    />
  );
}
