import type { ReactNode } from 'react';
import { Quantities } from '#/design_system/widgets/journeys/quantities';
import { TripDates } from '#/design_system/widgets/journeys/trip_dates';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Message } from '#/design_system/widgets/shapes/message';
import { messageOfWarning } from '#/design_system/widgets/shapes/message_content';
import { Separator } from '#/design_system/widgets/shapes/separator';
import type { CartItem } from '#/sdk_model/cart/cart_item';
import type { SubscriptionCartItem, TicketCartItem } from '#/sdk_model/cart/subscription_and_ticket_cart_items';
import type { TripCartItem } from '#/sdk_model/cart/trip_cart_item';
import type { CartItemJourney } from '#/sdk_model/cart/trip_journeys';
import type { OutputWarning } from '#/sdk_model/common/messages';
import { TitleSubtitle } from '../catalog/title_subtitle';
import { OrderFare } from '../order_fare';
import { ItemTripInfo } from './item_trip_info';
import css from './item_summary.module.css';

type Props = { item: CartItem; warnings?: readonly OutputWarning[] };

/** What was bought: when, where, for whom, and what it costs. */
export function ItemSummary({ item: { trip, subscription, ticket }, warnings = [] }: Props) {
  return (
    <div className={css.item}>
      {trip ? (
        <Trip trip={trip} />
      ) : subscription ? (
        <Subscription subscription={subscription} />
      ) : (
        ticket && <Ticket ticket={ticket} />
      )}
      {warnings.map((warning, index) => (
        <Message key={index} {...messageOfWarning(warning)} />
      ))}
    </div>
  );
}

const priceOf = (journey: CartItemJourney | undefined) => journey?.priceLabel ?? journey?.fares[0]?.priceLabel;

function Trip({ trip }: { trip: TripCartItem }) {
  const { originDestination, areaLabel, isAsymmetrical, inwardJourney, quantities, priceLabel } = trip;
  return (
    <>
      <TripDates outward={trip.outwardDateTimeLabel} inward={trip.inwardDateTimeLabel} />
      <Separator kind="rule" />
      {isAsymmetrical && <Title quantities={quantities}>{trip.title}</Title>}
      {areaLabel ? (
        <OrderFare title={areaLabel} price={priceLabel} />
      ) : (
        originDestination && (
          <ItemTripInfo
            origin={originDestination.originLabel}
            destination={originDestination.destinationLabel}
            price={(isAsymmetrical && priceOf(trip.outwardJourney)) || priceLabel}
            quantities={isAsymmetrical ? undefined : quantities}
            via={originDestination.viaLabel}
            inward={
              isAsymmetrical && inwardJourney
                ? {
                    origin: inwardJourney.originStationLabel,
                    destination: inwardJourney.destinationStationLabel,
                    price: priceOf(inwardJourney),
                  }
                : undefined
            }
          />
        )
      )}
      {trip.expirationDateLabel && <InfoMessage type="warning">{trip.expirationDateLabel}</InfoMessage>}
    </>
  );
}

function Subscription({ subscription }: { subscription: SubscriptionCartItem }) {
  const { title, validityDateLabel, quantities, holderLabel, areaLabel, originDestination, priceLabel } = subscription;
  const name = holderLabel ?? areaLabel;
  return (
    <>
      <p>{validityDateLabel}</p>
      <Separator kind="rule" />
      <Title quantities={quantities}>{title}</Title>
      {name ? (
        <OrderFare title={name} price={priceLabel} />
      ) : (
        originDestination && (
          <ItemTripInfo
            origin={originDestination.originLabel}
            destination={originDestination.destinationLabel}
            via={originDestination.viaLabel}
            price={priceLabel}
          />
        )
      )}
    </>
  );
}

const Ticket = ({ ticket: { city, networkLabel, unitPriceLabel, quantities } }: { ticket: TicketCartItem }) => (
  <>
    <TitleSubtitle title={city} subtitle={networkLabel} />
    <Title quantities={quantities}>{unitPriceLabel}</Title>
  </>
);

const Title = ({ quantities, children }: { quantities: ReadonlyMap<string, number>; children: ReactNode }) => (
  <div className={css.title}>
    <Quantities of={quantities} />
    <b>{children}</b>
  </div>
);
