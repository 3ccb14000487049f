import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Quantities } from '#/design_system/widgets/journeys/quantities';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Message } from '#/design_system/widgets/shapes/message';
import { messageOfWarning } from '#/design_system/widgets/shapes/message_content';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { CartItem } from '#/sdk_model/cart/cart_item';
import type { SubscriptionCartItem, TicketCartItem } from '#/sdk_model/cart/subscription_and_ticket_cart_items';
import type { TripCartItem } from '#/sdk_model/cart/trip_cart_item';
import type { OutputWarning } from '#/sdk_model/common/messages';
import { TitleSubtitle } from '../catalog/title_subtitle';
import { Price } from '../price';
import css from './item_prices.module.css';

type Props = {
  item: CartItem;
  /** Set for a subscription whose price is told elsewhere. */
  hidesPrice?: boolean;
};

/** For how many one thing in the cart is bought, what it costs, and what is to be known of it. */
export const ItemPrices = ({ item: { trip, subscription, ticket, warnings }, hidesPrice = false }: Props) => (
  <div className={css.item}>
    {trip ? (
      <Trip trip={trip} warnings={warnings} />
    ) : subscription ? (
      <Subscription subscription={subscription} warnings={warnings} hidesPrice={hidesPrice} />
    ) : (
      ticket && <Ticket ticket={ticket} warnings={warnings} />
    )}
  </div>
);

type Warnings = { warnings: readonly OutputWarning[] };

function Trip({ trip, warnings }: Warnings & { trip: TripCartItem }) {
  const { areaLabel, priceLabel, quantities, originDestination, expirationDateLabel, tripDetails } = trip;
  return (
    <>
      {!areaLabel && <PriceOf quantities={quantities} price={priceLabel} />}
      {originDestination?.viaLabel && !areaLabel && <Via>{originDestination.viaLabel}</Via>}
      <Expiration label={expirationDateLabel} />
      {warnings.map(({ description }, index) => (
        <InfoMessage key={index} type="warning">
          {description}
        </InfoMessage>
      ))}
      {tripDetails?.warnings.map(
        ({ severity, description: [line] }, index) =>
          line && (
            <InfoMessage key={index} type={infoMessageTypeOf(severity)}>
              {line}
            </InfoMessage>
          ),
      )}
    </>
  );
}

type SubscriptionProps = Warnings & { subscription: SubscriptionCartItem; hidesPrice: boolean };

function Subscription({ subscription, warnings, hidesPrice }: SubscriptionProps) {
  const { holderLabel, areaLabel, priceLabel, quantities, expirationDateLabel, validityDateLabel } = subscription;
  const { originLabel, destinationLabel, viaLabel } = subscription.originDestination ?? {};
  const isRoute = holderLabel === undefined && areaLabel === undefined;
  const price = hidesPrice && !isRoute ? undefined : priceLabel;
  return (
    <>
      <PriceOf quantities={quantities} name={holderLabel} price={price} />
      <Expiration label={expirationDateLabel} />
      <Messages warnings={warnings} />
      {validityDateLabel && <p>{validityDateLabel}</p>}
      {(areaLabel || (isRoute && originLabel && destinationLabel)) && <Separator kind="rule" />}
      {areaLabel && <p>{areaLabel}</p>}
      {isRoute && originLabel && destinationLabel && (
        <p className={css.route}>
          {originLabel}
          <Icon name="NavigationAndAction/roundtrip" size={16} />
          {destinationLabel}
        </p>
      )}
      {isRoute && viaLabel && <Via>{viaLabel}</Via>}
    </>
  );
}

const Ticket = ({ ticket, warnings }: Warnings & { ticket: TicketCartItem }) => (
  <>
    <PriceOf quantities={ticket.quantities} price={ticket.unitPriceLabel} />
    <Messages warnings={warnings} />
    <Separator kind="rule" />
    <TitleSubtitle title={ticket.city} subtitle={ticket.networkLabel} />
  </>
);

type PriceOfProps = { quantities: ReadonlyMap<string, number>; name?: string | undefined; price: string | undefined };

/** The holder's name tells more than "one traveller". */
const PriceOf = ({ quantities, name, price }: PriceOfProps) => (
  <div className={css.price}>
    {name ? <span>{name}</span> : <Quantities of={quantities} />}
    {price && <Price price={price} size="large" />}
  </div>
);

const Via = ({ children }: { children: ReactNode }) => (
  <p className={css.via}>
    {i18n('via')} {children}
  </p>
);

const Expiration = ({ label }: { label: string | undefined }) =>
  label && <InfoMessage type="warning">{label}</InfoMessage>;

const Messages = ({ warnings }: Warnings) =>
  warnings.map((warning, index) => <Message key={index} {...messageOfWarning(warning)} />);
