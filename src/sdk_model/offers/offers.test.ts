import { describe, expect, test } from 'vitest';
import { SeatAssignment } from './coach_layout';
import { AdditionalService } from './included_and_additional_services';
import { SeatMapSelectedPlacement } from './seat_map';

const service = {
  code: 'BAG',
  icon: { iconGroup: 'services', iconName: 'luggage' },
  semanticTitle: { label: 'Bagage' },
  title: 'Bagage',
};
const unitAmount = { value: 5, currency: 'EUR' };
const quantityAction = {
  actionTitle: 'Bagages',
  decreaseActionSemanticLabel: 'Moins',
  increaseActionSemanticLabel: 'Plus',
  maxQuantity: 4,
  minQuantity: 1,
  semanticLabel: 'bagages',
};

test.each([
  [{ unitAmount, quantityAction }, 0, undefined],
  [{ unitAmount, quantityAction }, 1, undefined],
  [{ unitAmount, quantityAction }, 3, 10],
  [{ unitAmount }, 2, 10],
  [{ quantityAction }, 3, undefined],
])('a service with %o, taken %i times, costs %s', (terms, quantity, price) => {
  expect(AdditionalService.read({ ...service, ...terms }).displayablePriceForSelected(quantity)).toBe(price);
});

test.each([
  [{}, false],
  [{ coachNumber: '', seats: [] }, false],
  [{ coachNumber: '', seats: [{}] }, true],
  [{ noPlacementLabel: 'Placement libre' }, true],
  [{ seatsLabel: 'Place 61' }, false],
])('a seat assignment with %o has something to show: %s', (labels, expected) => {
  expect(SeatAssignment.read({ isOverBooking: false, ...labels }).hasData).toBe(expected);
});

describe('the message of the seat map', () => {
  test('tells the seats, or nothing', () => {
    const message = '{"canceled":false,"coach":12,"placings":[{"seatNumber":46,"extraPrice":5}]}';
    expect(SeatMapSelectedPlacement.fromJson(message)?.placings?.[0]?.seatNumber).toBe(46);
    expect(SeatMapSelectedPlacement.fromJson('null')).toBeUndefined();
  });

  test.each(['{}', '{"canceled":false,"coach":"12"}', 'voiture 12'])('%s is refused', (message) => {
    expect(() => SeatMapSelectedPlacement.fromJson(message)).toThrow();
  });
});
