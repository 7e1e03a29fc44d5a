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
  ['gold, and a Zafir to be had', [gold, zafir], ['gold and platinum are no more', 'zafir offer']],
  [
    'gold, and the Zafir was asked for',
    [gold, zafir],
    ['gold and platinum are no more', 'request sent'],
    true,
  ],
  ['platinum', [card('APPROVED', 'PLATINUM')], ['gold and platinum are no more']],
  ['gold, with a Zafir on its way', [gold, arrived], ['gold and platinum are no more']],
  ['a Zafir to be had', [own, zafir], ['zafir offer']],
  ['the Zafir was asked for just now', [own, zafir], ['request sent'], true],
  ['the Zafir was asked for before', [own, card('AVAILABLE', 'BLACK', asked)], ['request sent']],
  ['the Zafir is being made', [own, card('IN_PROGRESS', 'BLACK')], ['zafir is being made']],
  ['the Zafir waits for its owner', [own, arrived], ['zafir to activate']],
  ['the Zafir was activated here', [own, { ...arrived, ...activated }], ['zafir activated']],
  ['a card and nothing to add', [own], []],
  ['the first card is being made', [card('IN_PROGRESS')], ['on its way']],
  ['the first card waits for its owner', [card('PENDING_ACTIVATION')], ['on its way']],
  ['the first card was activated here', [card('PENDING_ACTIVATION', 'STANDARD', activated)], ['activated']],
  ['a first card to be had', [offered], ['offer']],
  ['the first card was asked for just now', [offered], ['request sent'], true],
  ['the first card was asked for before', [card('AVAILABLE', 'STANDARD', asked)], ['request sent']],
  ['the customer waits for an offer', [card('IN_WAITING_LIST')], ['load error']],
  ['the bank could put the customer on a list', [card('WAITING_LIST_OFFER')], []],
  ['a cancelled card', [card('INACTIVE')], []],
])('shows the right notices: %s', (_, creditCards, widgets, newRequestCreditCard = false) => {
  const [{ status: creditCardStatus } = own] = creditCards;
  expect(creditCardWidgets({ creditCardStatus, creditCards, newRequestCreditCard })).toEqual(widgets);
});

test.each([
  ['DISABLED', ['disabled']],
  ['ERROR_FETCHING', ['load error']],
  ['LOADING', []],
] as const)('shows the right notices without any card in state %s', (creditCardStatus, widgets) => {
  expect(creditCardWidgets({ creditCardStatus, creditCards: [], newRequestCreditCard: false })).toEqual(
    widgets,
  );
});
