import type { EnumCreditCardSegment } from '@/constants/EnumCards';

import { shownPlan } from './shownPlan';

test.each<[EnumCreditCardSegment[], { own: string; offered: string }]>([
  [['BLACK', 'GOLD'], { own: 'GOLD', offered: 'BLACK' }],
  [['BLACK', 'PLATINUM'], { own: 'PLATINUM', offered: 'BLACK' }],
  [['STANDARD', 'BLACK'], { own: 'GREEN_AND_BLACK', offered: 'GREEN_AND_BLACK' }],
  [['GOLD'], { own: 'GOLD', offered: 'GOLD' }],
  [[], { own: 'NONE', offered: 'NONE' }],
])('with cards of %j, the benefits and the request page show %j', (segments, { own, offered }) => {
  const cards = segments.map((type) => ({ type }));
  expect([shownPlan(cards, false).kind, shownPlan(cards, true).kind]).toEqual([own, offered]);
});
