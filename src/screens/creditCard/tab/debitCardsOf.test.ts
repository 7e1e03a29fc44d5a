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
  ['with a virtual card, a plastic one is offered', [virtual], ['DIGITAL ACTIVE', undefined, 'AVAILABLE']],
  [
    'a plastic card on its way shows beside the virtual one',
    [virtual, card('PHYSICAL', 'INACTIVE')],
    ['DIGITAL ACTIVE', 'PHYSICAL INACTIVE', 'IN_PROGRESS'],
  ],
  [
    'an active plastic card replaces the virtual one',
    [card('DIGITAL', 'DISABLED'), card('PHYSICAL', 'ACTIVE')],
    ['PHYSICAL ACTIVE', undefined, 'EMPTY_STATUS'],
  ],
  [
    'a renewed plastic card shows beside the one that still pays',
    [card('DIGITAL', 'DISABLED'), card('PHYSICAL', 'ACTIVE'), card('PHYSICAL', 'INACTIVE')],
    ['PHYSICAL ACTIVE', 'PHYSICAL INACTIVE', 'EMPTY_STATUS'],
  ],
  ['a reported card gives way to a new one', [reported, virtual], ['DIGITAL ACTIVE', undefined, 'AVAILABLE']],
  ['a reported card stays until it is replaced', [reported], ['DIGITAL DENUNCIATE', undefined, 'AVAILABLE']],
  [
    'a new plastic card on its way replaces a reported one',
    [card('PHYSICAL', 'DENUNCIATE'), virtual, card('PHYSICAL', 'INACTIVE')],
    ['DIGITAL ACTIVE', 'PHYSICAL INACTIVE', 'IN_PROGRESS'],
  ],
  ['a customer without debit cards can request a plastic one', [], [undefined, undefined, 'AVAILABLE']],
])('%s', (_, cards, expected) => {
  const { debitCardHeader, debitCardWidget, debitCardStatus } = debitCardsOf(cards);
  expect([debitCardHeader?.token, debitCardWidget?.token, debitCardStatus]).toEqual(expected);
});
