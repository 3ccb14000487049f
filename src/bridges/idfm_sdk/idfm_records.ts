/*
 * Describes what the ticketing SDK reports from its screens. One envelope holds a screen, an
 * event, a purchase or an error, each optional, and nothing here keeps several from coming
 * together.
 */
import { integer, type Kind, list, map, model, optional, real, text } from '#/sdk_model/model';
import { given } from '../wire';

/** An amount that can't be read is 0. */
const amount: Kind<number> = {
  typeName: real.typeName,
  // "12.5" gives 12.5, while "abc" and "12,50" become NaN and so 0.
  read: (json) => (String(json).trim() ? Number(json) || 0 : 0),
  write: (value) => value,
  builder: (value = 0) => value,
};

export class IdfmScreen extends model('IdfmScreen', () => ({
  name: optional(text),
  parameters: given(map(text)),
})) {}

/**
 * Unlike those of a screen, the parameters of an event may be left out.
 */
export class IdfmEvent extends model('IdfmEvent', () => ({
  category: optional(text),
  action: optional(text),
  label: optional(text),
  parameters: optional(map(text)),
})) {}

export class IdfmPurchaseItem extends model('IdfmPurchaseItem', () => ({
  itemId: optional(text),
  itemName: optional(text),
  itemCategory: optional(text),
  price: optional(real),
  currency: optional(text),
  itemVariant: optional(text),
  itemBrand: optional(text),
  quantity: optional(integer),
  index: optional(integer),
})) {}

/**
 * The three totals fall back to 0 when unreadable, whereas the price of an item is an optional
 * real and can be absent.
 */
export class IdfmPurchase extends model('IdfmPurchase', () => ({
  transactionId: optional(text),
  affiliation: optional(text),
  value: amount,
  tax: amount,
  shipping: amount,
  currency: optional(text),
  items: given(list(IdfmPurchaseItem)),
})) {}

export class IdfmError extends model('IdfmError', () => ({
  domain: optional(text),
  code: optional(integer),
  userInfo: given(map(text)),
})) {}

/** What happens on the SDK's own screens. */
export class TrackingDataFromIdfm extends model('TrackingDataFromIdfm', () => ({
  screen: optional(IdfmScreen),
  event: optional(IdfmEvent),
  purchase: optional(IdfmPurchase),
  error: optional(IdfmError),
})) {}
