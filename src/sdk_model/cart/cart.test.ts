import { describe, expect, test } from 'vitest';
import { Cart } from './cart';
import body from './cart.body.json';
import { CartItem } from './cart_item';

const cart = Cart.read(body);
const [trip, subscription, ticket] = cart.items as [CartItem, CartItem, CartItem];
const traveler = trip.travelers[0]!;

test('a body is read and written with all its keys', () => {
  expect(cart.write()).toMatchObject(body);
  expect(Cart.read(cart.write()).equals(cart)).toBe(true);
});

test('a cart has urban tickets or none', () => {
  expect(cart.hasAirwebItems).toBe(true);
  expect(cart.rebuild({ items: [trip, subscription] }).hasAirwebItems).toBe(false);
});

test('an address is shown on one line once it is whole', () => {
  const { address } = cart.buyer;
  const labels = [{}, { city: '' }, { zipCode: '69 003' }].map((changes) => address?.rebuild(changes).label);
  expect(labels).toEqual(['3 rue des Lilas, 69003, Lyon', undefined, undefined]);
});

describe('an item', () => {
  test('takes what is shown about it from its one part', () => {
    const shown = cart.items.map((item) => [
      item.insurance?.id,
      item.tripDetails?.cardTitle,
      item.travelerFareConditions.length,
      item.conditionsSectionLabel,
      item.travelers.length,
    ]);
    expect(shown).toEqual([
      ['assurance-1', 'Conditions et placement', 1, 'Conditions', 2],
      [undefined, undefined, 0, 'Conditions de la carte', 0],
      [undefined, undefined, 0, undefined, 0],
    ]);
    expect(trip.referenceDate).toBe(trip.trip!.departureDateReference);
    expect(subscription.referenceDate).toBe(subscription.subscription!.validityStartDate);
  });

  test('of two kinds, or of none, is refused', () => {
    const both = trip.rebuild({ ticket: ticket.ticket });
    const none = trip.rebuild({ trip: undefined });
    for (const item of [both, none]) expect(() => item.fareConditions).toThrow('Only one can be non-null');
    expect(none.travelers).toEqual([]);
  });

  test('has the delivery modes of each of its groups', () => {
    const modes = trip.deliveryMode!;
    const values = Array.from(modes.deliveryModesByGroupIds, ([id, group]) => [id, group.map(({ value }) => value)]);
    expect(values).toEqual([
      ['g-1', ['DIGITAL']],
      ['g-2', ['TKD']],
    ]);
    expect(subscription.deliveryMode!.deliveryModesGroupIds).toEqual(['g-3']);
    expect(() => modes.rebuild({ trip: undefined }).deliveryModesGroupIds).toThrow('Only one can be non-null');
  });

  test('has a title with its card, its holder or its number of tickets', () => {
    const card = subscription.subscription!;
    expect(card.fullTitle).toBe('Carte annuelle\n29090107777777777');
    expect(card.titleWithTraveler).toBe('CD Carte annuelle');
    expect(card.rebuild({ cardNumber: undefined }).fullTitle).toBe('Carte annuelle');
    expect(ticket.ticket!.titleLabel).toBe('Ticket 1 h (3)');
  });
});

describe('an order', () => {
  test('names the buyer without the address', () => {
    expect(cart.buyer.toFinalizationBuyer().write()).toEqual({
      civility: 'MADAM',
      email: 'camille@courriel.example',
      firstName: 'Camille',
      lastName: 'Durand',
      phoneNumber: '+33600000000',
      unsubscribeToNewsletter: false,
    });
  });

  test('needs to know who buys', () => {
    const nameless = cart.buyer.rebuild({ email: undefined, lastName: undefined });
    expect(() => nameless.toFinalizationBuyer()).toThrow(/^null email for CartBuyer/);
  });

  test('names the travelers with the numbers of their cards', () => {
    const sent = { civility: 'MADAM', dateOfBirth: '1988-03-12', firstName: 'Camille', id: '1', lastName: 'Durand' };
    const number = '29090109999999999';
    expect(traveler.toFinalizationTraveler().write()).toEqual({ ...sent, discountCard: { number } });
    const numberless = traveler.rebuild((builder) => void (builder.discountCard.number = undefined));
    expect(numberless.toFinalizationTraveler().write()).toEqual(sent);
  });
});
