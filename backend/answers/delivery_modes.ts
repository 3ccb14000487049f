/*
 * Decides how the tickets of a booking can be delivered and describes each way for the cart.
 * modesFor picks the modes, deliveryModeOf words them, and groupOf joins them with the trip. That
 * one group is then wrapped in two shapes, by deliveryGroupOf for the cart's list and by
 * deliveryOf for the item, so both offer the same choices.
 */
import type { CartTraveler } from '#/sdk_model/cart/cart_traveler';
import { TravelDescriptor } from '#/sdk_model/cart/trip_journeys';
import { DeliveryModeDetails, DeliveryModeDetailsText } from '#/sdk_model/cart_options/delivery_mode_details';
import {
  CartItemDeliveryMode,
  CartTripItemDeliveryMode,
  CartTripItemDeliveryModeItem,
  DeliveryModeDescriptor,
  ItemsGroupedByDeliveryMode,
} from '#/sdk_model/cart_options/delivery_modes';
import { type Booking, travelsOf } from '../bookings';
import type { Labels, Texts } from '../labels';
import { icon } from './trains';

/** On the phone, at a machine in the station, by post. */
const modes = { DIGITAL: 'ebillet', BLS: 'print_station', EAD: 'mail' } as const satisfies Record<
  keyof Texts['delivery']['modes'],
  string
>;
type Mode = keyof typeof modes;

export function deliveryModeOf(mode: string, { texts }: Labels): DeliveryModeDescriptor {
  // Anything that is not a key of modes falls back to DIGITAL. hasOwn keeps inherited names such
  // as "toString" from passing as a mode.
  const known = (Object.hasOwn(modes, mode) ? mode : 'DIGITAL') as Mode;
  const { label, explanation } = texts.delivery.modes[known];
  const text = new DeliveryModeDetailsText({
    icon: known,
    iconId: icon('Payment', modes[known]),
    mentions: [],
    text: explanation,
  });
  // Only the post needs an address. The mode's key serves as both icon and value.
  return new DeliveryModeDescriptor({
    addressRequired: known === 'EAD',
    details: new DeliveryModeDetails({ infos: [], links: [], texts: [text], title: label }),
    icon: known,
    isPhoneNumberRequired: false,
    label,
    value: known,
  });
}

/** The post needs a week. Tickets of regional trains and coaches are always on the phone. */
function modesFor(booking: Booking): Mode[] {
  const [{ journey }] = travelsOf(booking);
  // One ride on another kind of train is enough to open the other modes. Only the way there is
  // looked at.
  if (journey.rides.every(({ train }) => train.mode === 'LORIQ' || train.mode === 'COACH')) return ['DIGITAL'];
  const days = Temporal.PlainDate.from(booking.soldOn).until(journey.day).days;
  // Counted from the day of sale: sold on 1 March, a travel on 8 March is 7 days away and gets no
  // post, while one on 9 March does. DIGITAL must stay first in each list, because deliveryOf
  // takes the first as default.
  return days > 7 ? ['DIGITAL', 'BLS', 'EAD'] : ['DIGITAL', 'BLS'];
}

function groupOf(booking: Booking, labels: Labels) {
  const [{ journey }, back] = travelsOf(booking);
  const travel = new TravelDescriptor({
    destinationLabel: journey.rides.at(-1)!.to.station.label,
    originLabel: journey.rides[0].from.station.label,
    roundTrip: back !== undefined,
  });
  const availableDeliveryModes = modesFor(booking).map((mode) => deliveryModeOf(mode, labels));
  // The booking's id names the group, so it can be matched to its item.
  return { availableDeliveryModes, groupId: booking.id, travels: [travel], warnings: [] };
}

export const deliveryGroupOf = (booking: Booking, labels: Labels) =>
  new ItemsGroupedByDeliveryMode({ ...groupOf(booking, labels), cards: [] });

export function deliveryOf(booking: Booking, travelers: readonly CartTraveler[], labels: Labels): CartItemDeliveryMode {
  // travels is taken out of the group because the item expects it under the name trips.
  const { travels, ...group } = groupOf(booking, labels);
  return new CartItemDeliveryMode({
    cardTitle: labels.texts.delivery.title,
    defaultDeliveryMode: group.availableDeliveryModes[0]!,
    hasMultipleDeliveryModes: group.availableDeliveryModes.length > 1,
    trip: new CartTripItemDeliveryMode({
      items: [new CartTripItemDeliveryModeItem({ ...group, travelers, trips: travels })],
    }),
    warnings: [],
  });
}
