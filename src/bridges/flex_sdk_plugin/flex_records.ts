/*
 * Describes the JSON that the native SDK answers with, as models in which each field names the
 * kind that reads it. The travel side nests from a trip detail down to sections, stops and
 * networks. The billing side nests from an order through booked products to their trip sections,
 * and shares no record with the travel side. The kinds from the wire module decide what odd input
 * becomes: nothing, the current time, or a number taken from a text.
 */
import { dateTime, enumeration, integer, list, model, optional, text, type ValueOf } from '#/sdk_model/model';
import { dateIfText, dateOrNow, given, inAnyCase, numberOrText, trueInWords } from '../wire';

export class FlexTripCarrierNetworkUiModel extends model('FlexTripCarrierNetworkUiModel', () => ({
  code: text,
  label: text,
})) {}

/** A stop of an urban network. */
export class FlexStop extends model('FlexStop', () => ({
  iuc: text,
  label: text,
  latitude: numberOrText,
  longitude: numberOrText,
  carrierNetworks: given(list(FlexTripCarrierNetworkUiModel)),
})) {}

/**
 * Stays inside this module: trips use it for their user and their device, of which just the id is
 * declared.
 */
class Identified extends model('Identified', () => ({ id: text })) {}

/** A trip as the SDK has detected it. */
export class FlexTripUiModel extends model('FlexTripUiModel', () => ({
  id: text,
  distributorId: text,
  state: text,
  origin: FlexStop,
  destination: optional(FlexStop),
  estimatedPrice: optional(numberOrText),
  travelStart: optional(dateIfText),
  travelEnd: optional(dateTime),
  user: Identified,
  device: Identified,
})) {}

/**
 * The price may come as a number or as a text: "2.10" is turned into the number 2.1 before the
 * real kind reads it.
 */
export class FareUiModel extends model('FareUiModel', () => ({
  ctcr: text,
  label: text,
  price: optional(numberOrText),
})) {}

/** The part of a trip that lies in one network. */
export class FlexTripSectionUiModel extends model('FlexTripSectionUiModel', () => ({
  id: text,
  tripId: text,
  tripTravelDate: dateTime,
  sectionTravelStart: dateTime,
  sectionTravelEnd: dateTime,
  from: FlexStop,
  traveledDistance: optional(numberOrText),
  to: optional(FlexStop),
  carrierNetwork: optional(FlexTripCarrierNetworkUiModel),
  fare: optional(FareUiModel),
})) {}

/** A stop that a trip has passed. */
export class FlexTripStopUiModel extends model('FlexTripStopUiModel', () => ({
  id: text,
  tripId: text,
  arrivalDateTime: dateOrNow,
  departureDateTime: dateOrNow,
  stop: FlexStop,
  rank: integer,
  hasStopped: trueInWords,
})) {}

/**
 * What the plugin reads a resumed, a current or a looked-up trip into. Both lists have to be
 * there, though either may be empty, because `given` takes the builder away from the list kind.
 */
export class FlexResultTripDetail extends model('FlexResultTripDetail', () => ({
  trip: FlexTripUiModel,
  tripSections: given(list(FlexTripSectionUiModel)),
  tripStops: given(list(FlexTripStopUiModel)),
})) {}

/**
 * The values have to stay in lower case. Orders read their state through `inAnyCase`, which lowers
 * the text first, so "PENDING" is found as "pending", while a value with a capital letter here
 * would never be matched.
 */
export const FlexOrderStateEnum = enumeration('FlexOrderStateEnum', {
  created: 'created',
  pending: 'pending',
  finalized: 'finalized',
});
/**
 * Bears the name of the constant, so one import brings both the enumeration and the type of its
 * values.
 */
export type FlexOrderStateEnum = ValueOf<typeof FlexOrderStateEnum>;

/**
 * Only the case of the letters is forgiven: "HOME_OFFICE" is found as "home_office", but
 * "homeOffice" would be looked up as "homeoffice", which is no member.
 */
export const FlexSubscriptionTypeEnum = enumeration('FlexSubscriptionTypeEnum', {
  unitary: 'unitary',
  weekly: 'weekly',
  home_office: 'home_office',
  monthly: 'monthly',
});
export type FlexSubscriptionTypeEnum = ValueOf<typeof FlexSubscriptionTypeEnum>;

/** A stop on a bill. Its code is spelt otherwise than that of a stop on the way. */
export class FlexOrderStopUiModel extends model('FlexOrderStopUiModel', () => ({ uic: text, label: text })) {}

/**
 * Start and end become undefined when they come as something other than text, such as a number,
 * whereas the travel date goes straight to the date kind without that leniency.
 */
export class FlexOrderTripSectionUiModel extends model('FlexOrderTripSectionUiModel', () => ({
  destination: FlexOrderStopUiModel,
  id: text,
  origin: FlexOrderStopUiModel,
  tripId: text,
  tripTravelDate: dateTime,
  sectionTravelEnd: optional(dateIfText),
  sectionTravelStart: optional(dateIfText),
})) {}

export class FlexOrderBookedProductUiModel extends model('FlexOrderBookedProductUiModel', () => ({
  destination: FlexOrderStopUiModel,
  id: text,
  label: text,
  origin: FlexOrderStopUiModel,
  price: numberOrText,
  subscriptionType: inAnyCase(FlexSubscriptionTypeEnum),
  tripSections: given(list(FlexOrderTripSectionUiModel)),
})) {}

/** What the passenger pays for the trips of a while. */
export class FlexOrderUiModel extends model('FlexOrderUiModel', () => ({
  bookedProducts: given(list(FlexOrderBookedProductUiModel)),
  carrierNetworkId: text,
  createdAt: text,
  distributorId: text,
  id: text,
  invoicePeriodEndDate: dateOrNow,
  invoicePeriodStartDate: dateOrNow,
  reference: text,
  state: inAnyCase(FlexOrderStateEnum),
  totalAmount: numberOrText,
  updatedAt: text,
  userId: text,
})) {}
