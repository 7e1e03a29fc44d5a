import type { DebitCard } from '@/services/DebitCardService.types';

import { debitCardsOf } from './debitCardsOf';

const card = (
  type: DebitCard['type'],
  status: DebitCard['status'],
  token = `${type} ${status}`,
): DebitCard => ({
  token,
  type,
  status,
  number: '4517660000000000',
  name: 'Ana Paz',
  limits: [],
});
const virtual = card('DIGITAL', 'ACTIVE');
const reported = card('DIGITAL', 'DENUNCIATE');

test.each<[string, DebitCard[], [header?: string, widget?: string, status?: string]]>([
  ['only the virtual card', [virtual], ['DIGITAL ACTIVE', undefined, 'AVAILABLE']],
  [
    'a plastic one on its way',
    [virtual, card('PHYSICAL', 'INACTIVE')],
    ['DIGITAL ACTIVE', 'PHYSICAL INACTIVE', 'IN_PROGRESS'],
  ],
  [
    'a plastic one in use',
    [card('DIGITAL', 'DISABLED'), card('PHYSICAL', 'ACTIVE')],
    ['PHYSICAL ACTIVE', undefined, 'EMPTY_STATUS'],
  ],
  ['a reported card and its successor', [reported, virtual], ['DIGITAL ACTIVE', undefined, 'AVAILABLE']],
  ['a reported card without one', [reported], ['DIGITAL DENUNCIATE', undefined, 'AVAILABLE']],
  [
    'a reported plastic card, and the next one on its way',
    [card('PHYSICAL', 'DENUNCIATE'), virtual, card('PHYSICAL', 'INACTIVE')],
    ['DIGITAL ACTIVE', 'PHYSICAL INACTIVE', 'IN_PROGRESS'],
  ],
  ['no card at all', [], [undefined, undefined, 'AVAILABLE']],
])('chooses the right debit cards to show: %s', (_, cards, expected) => {
  const { debitCardHeader, debitCardWidget, debitCardStatus } = debitCardsOf(cards);
  expect([debitCardHeader?.token, debitCardWidget?.token, debitCardStatus]).toEqual(expected);
});
