import { expect, test } from 'vitest';
import { AgeRank } from './age_rank';
import { DiscountCardGroup, DiscountCardOption, filterDiscountCards } from './discount_card_group';

type Ages = Partial<Pick<AgeRank, 'minAge' | 'maxAge' | 'ageRequired'>>;
const rankOf = (ages: Ages) =>
  new AgeRank({ code: '', label: '', semanticLabel: '', withoutSeatAssignmentAuthorized: false, ...ages });
const cardOf = (minAge: number, maxAge: number, maxClaimAge?: number) =>
  new DiscountCardOption({ code: 'c', label: 'Carte', minAge, maxAge, maxClaimAge });

test.each([
  [
    'covers the whole rank, whatever the age',
    rankOf({ minAge: 12, maxAge: 27, ageRequired: true }),
    30,
    cardOf(12, 27),
    true,
  ],
  ['leaves out the oldest of the rank', rankOf({ minAge: 12, maxAge: 27 }), 20, cardOf(12, 25), false],
  ['covers the age, in a rank without an end', rankOf({ minAge: 60, ageRequired: true }), 65, cardOf(60, 99), true],
  ['meets an age that is not known', rankOf({ minAge: 60, ageRequired: true }), undefined, cardOf(60, 99), false],
  ['meets an age that does not count', rankOf({ minAge: 60 }), 65, cardOf(60, 99), false],
  ['can still be claimed', rankOf({ minAge: 28, maxAge: 59, ageRequired: true }), 28, cardOf(12, 27, 28), true],
  ['can no longer be claimed', rankOf({ minAge: 28, maxAge: 59, ageRequired: true }), 29, cardOf(12, 27, 28), false],
  ['is for older ones', rankOf({ minAge: 4, maxAge: 59, ageRequired: true }), 11, cardOf(12, 99), false],
])('a card that %s', (_, rank, age, card, isOffered) => {
  const groups = [new DiscountCardGroup({ cardOptions: [card], label: 'Cartes' })];
  expect(filterDiscountCards(groups, rank, age)).toHaveLength(isOffered ? 1 : 0);
});
