import { describe, expect, test } from 'vitest';
import { AccountCard } from './account_card';
import { UserAccountFound, UserAccountFoundV2 } from './session';
import signedIn from './sign_in.body.json';

const found = UserAccountFound.read(signedIn);
const { companions, personalData } = found.account;

describe('a signed-in customer', () => {
  test('is read whole and written as the backend writes it', () => {
    expect(JSON.stringify(found)).toBe(JSON.stringify(signedIn));
    expect(companions[0]?.pomviType).toBe('NONBENEFICIARY');
    expect(found.toUserAccountFoundV2().equals(UserAccountFoundV2.read(signedIn))).toBe(true);
  });

  test('orders with the address that a bill needs', () => {
    expect(personalData.address?.toBuyerAddress().write()).toEqual({
      city: 'Lyon',
      complement: '3e étage',
      countryId: 'FR',
      mainAddress: '4 rue des Quais',
      zipCode: '69002',
    });
  });

  test.each([
    ['1985-04-12', '1985-04-12'],
    ['1985-04-12T00:00:00Z', '1985-04-12'],
    ['1985-04-12T00:00:00+14:00', '1985-04-12'],
    ['12/04/1985', undefined],
    ['', undefined],
    [undefined, undefined],
  ])('born on "%s" has the birthday %s', (birthdate, day) => {
    expect(personalData.rebuild({ birthdate }).birthDateTime?.toPlainDate().toString()).toBe(day);
  });
});

test.each([
  ['290901', '29090123290901', '23290901'],
  ['290901', '123', '123'],
  ['290901', undefined, undefined],
  [undefined, '123', undefined],
])('a card with the prefix %s and the number %s has %s to edit', (prefix, number, edited) => {
  expect(AccountCard.none().rebuild({ prefix, number }).numberWithoutPrefix).toBe(edited);
});
