import { Icon } from '#/design_system/widgets/icons/icon';
import { Page } from '#/design_system/widgets/navigation/page';
import { Card } from '#/design_system/widgets/shapes/card';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import type { Offer } from '#/sdk_model/offers/offer';
import type { OfferExchangeInformation } from '#/sdk_model/offers/offer_exchange_information';
import type { OfferServices } from '#/sdk_model/offers/segment_and_offer_services';
import { OrderFare } from '../order_fare';
import { Services } from './services';
import css from './exchange_recap.module.css';

const ServicesSheet: RouterPage<OfferServices> = modal(
  async () => ({
    default: ({ title = '', services }) => (
      <Page title={title}>
        <Services services={services} />
      </Page>
    ),
  }),
  { open: 0.5 },
);

type Props = { exchange: OfferExchangeInformation } & Pick<Offer, 'subscribedServices' | 'services'>;

/** What an offer costs that takes the place of a booked trip. */
export function ExchangeRecap({ exchange, subscribedServices, services }: Props) {
  const router = useRouter();
  const subscribed = subscribedServices?.services.filter(({ label }) => label) ?? [];
  return (
    <Card
      on="surface"
      footer={
        services?.title && (
          <button type="button" className={css.services} onClick={() => void router.push(ServicesSheet(services))}>
            {services.title}
            <Icon name="NavigationAndAction/info" />
          </button>
        )
      }
    >
      {subscribedServices?.title && <h4 className={css.title}>{subscribedServices.title}</h4>}
      {subscribed.length > 0 && (
        <>
          <ul className={css.subscribed}>
            {subscribed.map(({ label }, index) => (
              <li key={index}>{label}</li>
            ))}
          </ul>
          <h4 className={css.title}>{i18n('exchange_new_travel')}</h4>
        </>
      )}
      <OrderFare
        size="small"
        title={exchange.tripLabel}
        subtitle={exchange.tripLabelSubtitle}
        price={exchange.tripPriceLabel}
      />
      <OrderFare size="small" title={exchange.feesLabel} price={exchange.feesPriceLabel} />
      <Separator kind="rule" />
      <OrderFare size="small" title={exchange.extraChargeLabel} price={exchange.extraChargePriceLabel} isTotal />
    </Card>
  );
}
