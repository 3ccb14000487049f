import { Button } from '#/design_system/widgets/forms/button';
import { i18n } from '#/i18n';
import type { ExchangeBalanceBalanceType } from '#/sdk_model/after_sale/exchange_balance';
import type { OrderSummaryInfos } from '#/sdk_model/payment/created_finalization_and_updated_contacts';
import { ApplePayButton } from '../payment/apple_pay_button';
import { OrderSummary } from './order_summary';
import css from './exchange_summary.module.css';

type Props = {
  order: OrderSummaryInfos;
  /** Whether the traveller pays, gets money back, or neither. */
  balance?: ExchangeBalanceBalanceType | undefined;
  annotation?: string | undefined;
  /** Where the new ticket is sent. */
  email?: string | undefined;
  isLoading?: boolean;
  isApplePay?: boolean;
};

/** Ends an exchange. The button submits the form around it. */
export function ExchangeSummary({ order, balance = 'NEUTRAL', annotation, email, ...more }: Props) {
  const { isLoading = false, isApplePay = false } = more;
  const { label } = order.totalAmount;
  return (
    <OrderSummary
      label={i18n('accessibility_order_summary_finalize_title')}
      lines={order.productLabels.map((title) => ({ title }))}
      total={{
        title: {
          POSITIVE: i18n('order_exchange_summary_total'),
          NEGATIVE: i18n('exchange_refund_part1_message'),
          NEUTRAL: i18n('exchange_noPayment_part1_message'),
        }[balance],
        price: label,
      }}
      isLoading={isLoading}
      actions={
        isApplePay ? (
          <ApplePayButton />
        ) : (
          <Button type="submit">{balance === 'POSITIVE' ? i18n('pay', label) : i18n('proceed')}</Button>
        )
      }
    >
      {annotation && <p className={css.note}>{annotation}</p>}
      {email && <p className={css.note}>{i18n('exchange_ticketConfirmationEmail_message', email)}</p>}
    </OrderSummary>
  );
}
