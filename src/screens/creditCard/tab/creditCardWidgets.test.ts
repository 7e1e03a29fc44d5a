import type { CreditCardModel } from '@/services/CreditCardsService.types';

import { creditCardWidgets } from './creditCardWidgets';

type Card = Parameters<typeof creditCardWidgets>[0]['creditCards'][number];

const card = (
  status: CreditCardModel['status'],
  segment: CreditCardModel['segment'] = 'STANDARD',
  marks: Partial<Card> = {},
): Card => ({ status, segment, cachedActivatedCard: false, ...marks });

const own = card('APPROVED');
const gold = card('APPROVED', 'GOLD');
const offered = card('AVAILABLE');
const zafir = card('AVAILABLE', 'BLACK');
const arrived = card('PENDING_ACTIVATION', 'BLACK');
const asked = { cachedRequestCard: true };
const activated = { cachedActivatedCard: true };

test.each<[string, Card[], string[], boolean?]>([
  [
    'a customer with a gold card reads that it ends, and is offered a Zafir',
    [gold, zafir],
    ['gold and platinum are no more', 'zafir offer'],
  ],
  [
    'a customer with a gold card reads that it ends, and that the request for a Zafir was sent',
    [gold, zafir],
    ['gold and platinum are no more', 'request sent'],
    true,
  ],
  ['a platinum card shows that it ends', [card('APPROVED', 'PLATINUM')], ['gold and platinum are no more']],
  ['a gold card hides the notice about a new Zafir', [gold, arrived], ['gold and platinum are no more']],
  ['a customer with a standard card sees the offer of a Zafir card', [own, zafir], ['zafir offer']],
  ['a request for a Zafir in this session shows as sent', [own, zafir], ['request sent'], true],
  ['an old request for a Zafir shows as sent', [own, card('AVAILABLE', 'BLACK', asked)], ['request sent']],
  ['a Zafir that is being made has a notice', [own, card('IN_PROGRESS', 'BLACK')], ['zafir is being made']],
  ['a Zafir card that waits for its activation can be activated', [own, arrived], ['zafir to activate']],
  ['a Zafir that was activated here shows as such', [own, { ...arrived, ...activated }], ['zafir activated']],
  [
    'a Zafir that was activated here shows as such beside two other cards',
    [own, own, { ...arrived, ...activated }],
    ['zafir activated'],
  ],
  ['a customer with a card and without an offer sees no notice', [own], []],
  ['a first card that is being made shows as on its way', [card('IN_PROGRESS')], ['on its way']],
  ['a first card that waits for activation is on its way', [card('PENDING_ACTIVATION')], ['on its way']],
  ['an activated first card says so', [card('PENDING_ACTIVATION', 'STANDARD', activated)], ['activated']],
  ['a customer without a card sees the offer of a first one', [offered], ['offer']],
  ['a first card that was requested in this session shows as requested', [offered], ['request sent'], true],
  ['an old request for a first card is shown', [card('AVAILABLE', 'STANDARD', asked)], ['request sent']],
  ['a customer on the waiting list sees a load error', [card('IN_WAITING_LIST')], ['load error']],
  ['a customer who could join the waiting list sees no notice', [card('WAITING_LIST_OFFER')], []],
  ['a customer with a cancelled card sees no notice', [card('INACTIVE')], []],
  ['a customer with a cancelled card sees the offer of a new one', [card('INACTIVE'), offered], ['offer']],
  [
    'a new card that follows a cancelled one shows as on its way',
    [card('INACTIVE'), card('PENDING_ACTIVATION')],
    ['on its way'],
  ],
])('%s', (_, creditCards, widgets, newRequestCreditCard = false) => {
  const [{ status: creditCardStatus } = own] = creditCards;
  expect(creditCardWidgets({ creditCardStatus, creditCards, newRequestCreditCard })).toEqual(widgets);
});

test.each([
  ['DISABLED', ['disabled']],
  ['ERROR_FETCHING', ['load error']],
  ['LOADING', []],
] as const)('without any card, the state %s shows the notices %j', (creditCardStatus, widgets) => {
  expect(creditCardWidgets({ creditCardStatus, creditCards: [], newRequestCreditCard: false })).toEqual(
    widgets,
  );
});
