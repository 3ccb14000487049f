import type { ComponentProps } from 'react';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import {
  inputCvvDescriptor,
  inputExpirationDateDescriptor,
} from '#/design_system/widgets/forms/inputs/input_descriptors';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { modal } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import type { CardType } from '#/sdk_model/payment/card_brands_and_card_types';
import css from './payment_card_fields.module.css';

type FieldProps = Pick<ComponentProps<typeof Input>, 'value' | 'onChange' | 'error'>;

/** A field of a bank card, with an example below. */
export const PaymentCardField = ({ sample, ...input }: ComponentProps<typeof Input> & { sample: string }) => (
  <div className={css.field}>
    <Input {...input} />
    <p>{sample}</p>
  </div>
);

export const PaymentCardDateExpirationField = (field: FieldProps) => (
  <PaymentCardField
    {...inputExpirationDateDescriptor()}
    {...field}
    sample={i18n('formInput_credit_card_expiration_date_sample')}
    enterKeyHint="next"
  />
);

/** Asks for the security code. Some cards have none. */
export function PaymentCardCVVField({ cardType, ...field }: FieldProps & { cardType: CardType | undefined }) {
  const router = useRouter();
  return (
    <PaymentCardField
      {...inputCvvDescriptor({ hasFourDigits: cardType === 'AMEX', mandatory: cardType !== 'MAESTRO' })}
      {...field}
      sample={i18n('formInput_cvv_sample')}
      enterKeyHint="done"
      onInfo={() => void router.push(PaymentSecuredExplanation())}
    />
  );
}

/** Where the security code stands on a card. */
const PaymentSecuredExplanation = modal(
  async () => ({
    default: () => (
      <Page title={i18n('securedPaymentCodeExplanation')}>
        <div className={css.explanation}>
          <Icon name="Payment/cart_cryptogram" size={64} />
          <p>{i18n('securedPaymentCodeExplanationVisaMastercard')}</p>
          <p>{i18n('securedPaymentCodeExplanationAmex')}</p>
          <p>{i18n('securedPaymentCodeExplanationDataConservation')}</p>
        </div>
      </Page>
    ),
  }),
  { open: 0.5 },
);
