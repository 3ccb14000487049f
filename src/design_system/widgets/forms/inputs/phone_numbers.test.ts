import { expect, test } from 'vitest';
import {
  completeNumber,
  listCountries,
  searchCountries,
  toInternationalNumber,
  toNationalNumber,
} from './phone_numbers';

test.each([
  ['FR', '0612345678', '+33612345678'],
  ['BE', '0470123456', '+32470123456'],
  ['ES', '612345678', '+34612345678'],
  ['IT', '0612345678', '+390612345678'],
  ['CI', '0707070707', '+2250707070707'],
] as const)('a number of %s is written as at home, and stored as from abroad', (country, text, international) => {
  expect(toInternationalNumber({ country, text })).toBe(international);
  expect(toNationalNumber(international, 'FR')).toEqual({ country, text });
});

test('an unfinished number is stored as far as it goes, and left as it is typed', () => {
  expect(toInternationalNumber({ country: 'FR', text: '061' })).toBe('+3361');
  expect(toInternationalNumber({ country: 'FR', text: '' })).toBe('');
  expect(completeNumber('+3247', 'FR')).toBeUndefined();
  expect(completeNumber('+32470123456', 'FR')).toEqual({ country: 'BE', text: '0470123456' });
});

test.each([
  ['fra', 'FR'],
  ['usa', 'US'],
  ['allem', 'DE'],
  ['États', 'US'],
  ['etats', 'US'],
  ['+351', 'PT'],
  ['germany', 'DE'],
])('searching %s finds %s', (query, code) => {
  const countries = listCountries('fr', 'FR');
  expect(countries[0]!.code).toBe('FR');
  const found = searchCountries(countries, query);
  expect(found.map((country) => country.code)).toContain(code);
  expect(found.length).toBeLessThan(20);
});
