import { expect, test } from 'vitest';
import { colorFromHex, colorOnBackground } from './colors';

test.each([
  ['1468CB', '#1468CB'],
  ['#1468CB', '#1468CB'],
  ['801468CB', '#1468CB80'],
  ['', undefined],
  [undefined, undefined],
  ['red;background:url(//x)', undefined],
])('the colour sent as %s is %s in CSS', (text, color) => expect(colorFromHex(text)).toBe(color));

test.each([
  ['0C131F', 'white'],
  ['FFCD00', 'black'],
  ['1468CB', 'white'],
  ['FF5A00', 'black'],
  [undefined, undefined],
])('a text on %s is %s', (text, color) => expect(colorOnBackground(text)).toBe(color));
