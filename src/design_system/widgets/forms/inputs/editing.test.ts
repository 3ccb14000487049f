import { expect, test } from 'vitest';
import { edit, mask, upperCase, without } from './editing';

const date = { format: mask('##/##/####'), maxLength: 10 };
const card = { format: mask('#### #### #### #### ###', true), maxLength: 23 };

/** Types, deletes and pastes in a field; `|` is the caret. */
function change(before: string, typed: string, rules: Parameters<typeof edit>[2]): string {
  const { text, caret } = edit(before, { text: typed.replace('|', ''), caret: typed.indexOf('|') }, rules);
  return `${text.slice(0, caret)}|${text.slice(caret)}`;
}

test.each([
  ['a separator comes with the digit before it', '1', '14|', date, '14/|'],
  ['what is deleted does not come back', '14/', '14|', date, '14|'],
  ['and comes with the next digit', '14', '141|', date, '14/1|'],
  ['deleting a separator only steps over it', '14/10/1980', '14|10/1980', date, '14|/10/1980'],
  ['a digit deleted inside keeps the caret there', '14/10/1980', '1|/10/1980', date, '1|1/01/980'],
  ['a digit typed inside does too', '14/10/198', '142|/10/198', date, '14/2|1/0198'],
  ['a full field takes no further digit', '14/10/1980', '145|/10/1980', date, '14|/10/1980'],
  ['a date is pasted in any writing', '', '14.10.1980|', date, '14/10/1980|'],
  ['letters are not taken', '14/', '14/x|', date, '14/|'],
  ['a month begins with 0 or 1', '', '2|', { format: mask('?#/##'), maxLength: 5 }, '|'],
  ['a card number is parted once its next group begins', '497', '4970|', card, '4970|'],
  ['and not before', '4970', '49701|', card, '4970 1|'],
  ['a pasted number loses the part that is there already', '', 'AB12|', { prefix: 'AB' }, '12|'],
  ['a typed one keeps it', 'A', 'AB|', { prefix: 'AB' }, 'AB|'],
  ['and so does one that begins otherwise', '', '1AB|', { prefix: 'AB' }, '1AB|'],
  ['the beginning of a long text is taken', '', 'ABCDEF|', { maxLength: 4 }, 'ABCD|'],
  ['characters are refused at their place', 'ab', 'a +|b', { format: without(/[ +]/g) }, 'a|b'],
  ['capitals do not move the caret', 'AC', 'Ab|C', { format: upperCase }, 'AB|C'],
])('%s', (_, before, typed, rules, after) => expect(change(before, typed, rules)).toBe(after));
