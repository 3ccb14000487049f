import { Button } from '#/design_system/widgets/forms/button';
import type { IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type { OrderSummaryInfos } from '#/sdk_model/payment/created_finalization_and_updated_contacts';
import { ApplePayButton } from '../payment/apple_pay_button';
import { OrderSummary } from './order_summary';
import { Terms } from './terms';

type Props = {
  order: OrderSummaryInfos;
  isLoading?: boolean;
  isApplePay?: boolean;
  /** Takes the place of "Payer" with the amount. */
  buttonLabel?: string | undefined;
  buttonIcon?: IconName | undefined;
  onLinkPress: (address: string) => void;
};

/** Ends a payment. The button submits the form around it, once the terms are accepted. */
export function PaymentSummary({ order, isLoading = false, isApplePay = false, ...more }: Props) {
  const { productLabels, totalAmount, legalInfo } = order;
  const { buttonLabel, buttonIcon, onLinkPress } = more;
  return (
    <OrderSummary
      label={i18n('accessibility_order_summary_finalize_title')}
      lines={productLabels.map((title) => ({ title }))}
      total={{ title: i18n('order_summary_total'), price: totalAmount.label }}
      isLoading={isLoading}
      actions={
        <>
          <Terms info={legalInfo} onLinkPress={onLinkPress} />
          {isApplePay ? (
            <ApplePayButton />
          ) : (
            <Button type="submit" icon={buttonIcon}>
              {buttonLabel ?? i18n('pay', totalAmount.label)}
            </Button>
          )}
        </>
      }
    />
  );
}
