import type { PromotionSegment } from '@/services/CreditCardsService.types';

import { pickPromotions, segmentsOf } from './pickPromotions';

const debit = { cardType: 'DEBIT_CARD' } as const;
const credit = (segment: 'GOLD' | 'PLATINUM') => ({ cardType: 'CREDIT_CARD', segment }) as const;
const offer = (typeCreditCardAvailable: 'NEW_REQUEST' | 'UPGRADE', segment: 'BLACK' | 'GOLD') => ({
  creditCardsAvailable: [{ typeCreditCardAvailable, segment }],
});

test.each([
  ['a credit card shows its own promotions', [credit('GOLD'), debit], offer('UPGRADE', 'BLACK'), ['GOLD']],
  ['the offer of a first Zafir shows Zafir promotions', [debit], offer('NEW_REQUEST', 'BLACK'), ['BLACK']],
  [
    'the offer of another card shows standard promotions',
    [debit],
    offer('NEW_REQUEST', 'GOLD'),
    ['STANDARD'],
  ],
  ['a customer who is only offered an upgrade sees no promotions', [debit], offer('UPGRADE', 'BLACK'), []],
  ['a customer without a credit card and an offer sees no promotions', [debit], null, []],
] as const)('%s', (_, cards, offered, segments) => expect(segmentsOf(cards, offered)).toEqual(segments));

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
