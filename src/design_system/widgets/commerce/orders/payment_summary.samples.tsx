import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { order } from '../sample_sales';
import { ExchangeSummary } from './exchange_summary';
import { PaymentSummary } from './payment_summary';

const nothing = () => {};

export const Payment = () => (
  <InputForm onSubmit={nothing}>
    <PaymentSummary order={order} onLinkPress={nothing} />
  </InputForm>
);
export const ApplePay = () => (
  <InputForm onSubmit={nothing}>
    <PaymentSummary order={order} onLinkPress={nothing} isApplePay />
  </InputForm>
);
export const ExchangeWithRefund = () => (
  <InputForm onSubmit={nothing}>
    <ExchangeSummary
      order={order}
      balance="NEGATIVE"
      annotation="Le remboursement arrive sous 5 jours."
      email="marie-charlotte.delarochefoucauld@messagerie.example"
    />
  </InputForm>
);
