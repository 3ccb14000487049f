import { useState } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { accessibleNavigation } from '#/platform/accessibility';
import css from './payment_conditions.module.css';

type Props = {
  description: string;
  /** The beginning of the whole text. */
  lessDetails: string;
  fullDetails: string;
};

/** Reassures that a payment is safe, and tells what becomes of its data. */
export function PaymentConditions({ description, lessDetails, fullDetails }: Props) {
  const [isWhole, setWhole] = useState(() => accessibleNavigation().isOn);
  return (
    <section className={css.conditions}>
      <h2>
        <Icon name="Payment/payment_secured" size={32} />
        {description}
      </h2>
      <div className={css.brands}>
        <Icon name="PaymentCard/visa-secured" size={56} label={i18n('verified_by_visa')} />
        <Icon name="PaymentCard/cb-secured" size={56} label={i18n('cb_secured_payment')} />
        <Icon name="PaymentCard/mastercard-secured" size={56} label={i18n('mastercard_securecode')} />
        <Icon name="PaymentCard/amex-secured" size={56} label={i18n('american_express_safekey')} />
      </div>
      <p>{isWhole ? fullDetails : lessDetails}</p>
      {!isWhole && (
        <LinkButton arrow="down" action={() => setWhole(true)}>
          {i18n('readMore')}
        </LinkButton>
      )}
    </section>
  );
}
