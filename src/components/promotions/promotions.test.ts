import type { PromotionSegment } from '@/services/CreditCardsService.types';

import { headlineOf } from './headlineOf';
import { pickPromotions, segmentsOf } from './pickPromotions';
import { textForDays } from './textForDays';

test.each([
  ['1,3,5', 'Lunes Miércoles y Viernes'],
  ['6,7', 'Sábados y Domingos'],
  ['2', 'Martes'],
  ['1,2,3,4,5,6,7', 'Todos los días'],
  ['9', ''],
])('the days %s read "%s"', (days, text) => expect(textForDays(days)).toBe(text));

test.each([
  ['25%OFF', '25%', 'OFF'],
  ['2%x&y%z', '2%', 'x&y'],
  ['6&cuotas&más', '6', 'cuotas'],
  ['2x1', '2x1', undefined],
])('%s is a large part and a small one', (banner, large, small) =>
  expect(headlineOf(banner)).toMatchObject({ large, ...(small && { small }) }),
);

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

test('a promotion of two tiers is there once, and a third tier counts no more', () => {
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
