import { expect, test } from 'vitest';
import { removeDiacritics, toAccessibilityAmount, toCapitalizedCase } from './texts';

test.each([
  ['Éléphant', 'Elephant'],
  ['Œuvre, Straße, Łódź', 'OEuvre, Strasse, Lodz'],
  ['ﬁn\u00a0e\u0301 12 €', 'fin e 12 €'],
])('%s in plain letters is %s', (text, plain) => expect(removeDiacritics(text)).toBe(plain));

test.each([
  ['saint-étienne', 'Saint-Étienne'],
  ['AIX-EN-PROVENCE', 'Aix-En-Provence'],
  ['ÉMILIE la rochelle', 'Émilie La Rochelle'],
  ["D'ARTAGNAN", "D'Artagnan"],
  ['a b', 'a b'],
  ['', ''],
])('the name %s is written %s', (name, written) => expect(toCapitalizedCase(name)).toBe(written));

test('the minus of an amount is a word, and only the first', () => {
  expect(toAccessibilityAmount('-12,50 € - 2')).toMatch(/^ \S+ 12,50 € - 2$/);
  expect(toAccessibilityAmount('12,50 €')).toBe('12,50 €');
});
