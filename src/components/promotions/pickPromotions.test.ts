import type { PromotionSegment } from '@/services/CreditCardsService.types';

import { pickPromotions, segmentsOf } from './pickPromotions';

const debit = { cardType: 'DEBIT_CARD' } as const;
const credit = (segment: 'GOLD' | 'PLATINUM') => ({ cardType: 'CREDIT_CARD', segment }) as const;
const offer = (typeCreditCardAvailable: 'NEW_REQUEST' | 'UPGRADE', segment: 'BLACK' | 'GOLD') => ({
  creditCardsAvailable: [{ typeCreditCardAvailable, segment }],
});

test.each([
  ['a card’s own', [credit('GOLD'), debit], offer('UPGRADE', 'BLACK'), ['GOLD']],
  ['those of an offered Zafir card', [debit], offer('NEW_REQUEST', 'BLACK'), ['BLACK']],
  ['those of any other first card', [debit], offer('NEW_REQUEST', 'GOLD'), ['STANDARD']],
  ['none for a better card alone', [debit], offer('UPGRADE', 'BLACK'), []],
  ['none without card and offer', [debit], null, []],
] as const)('the promotions are %s', (_, cards, offered, segments) =>
  expect(segmentsOf(cards, offered)).toEqual(segments),
);

test('a promotion of two tiers is picked once, and a third tier is ignored', () => {
  const group = (type: PromotionSegment['type'], ...ids: number[]) =>
    ({ type, promotions: ids.map((id) => ({ id })) }) as PromotionSegment;
  const groups = [group('GOLD', 1, 2), group('PLATINUM', 2, 3), group('BLACK', 4)];
  const picked = pickPromotions(groups, ['PLATINUM', 'GOLD', 'BLACK']);
  expect(picked).toEqual([
    { id: 1, type: 'GOLD' },
    { id: 2, type: 'GOLD' },
    { id: 3, type: 'PLATINUM' },
  ]);
});
