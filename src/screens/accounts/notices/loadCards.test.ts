import { CreditCardsService } from '@/services/CreditCardsService';
import type { ActiveCard, CreditCardOffer } from '@/services/CreditCardsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { startStore } from '@/store/startStore';

import { loadCards } from './loadCards';

const card = (cardType: string, segment?: string | string[]) => ({ cardType, segment }) as ActiveCard;
const offered = (typeCreditCardAvailable: string, segment: string) =>
  ({ typeCreditCardAvailable, segment }) as CreditCardOffer['creditCardsAvailable'][number];
const upgrade = offered('UPGRADE', 'GOLD');
const first = offered('NEW_REQUEST', 'BLACK');

test.each([
  ['has the best card gets no offer', [card('CREDIT_CARD', 'BLACK')], [first], null],
  ['has the best card among others gets no offer', [card('CREDIT_CARD', ['GOLD', 'BLACK'])], [first], null],
  ['has a debit card can get a first card', [card('DEBIT_CARD', 'BLACK')], [first], ['NEW_REQUEST', true]],
  ['can upgrade is offered that', [card('CREDIT_CARD', 'GOLD')], [first, upgrade], ['UPGRADE', true]],
  ['can only get an upgrade to gold is offered that', [], [upgrade], ['UPGRADE', false]],
  ['can get no card gets no offer', [], [], null],
  ['has cards that fail to load still gets an offer', undefined, [first], ['NEW_REQUEST', true]],
])('a customer who %s', async (_, cards, creditCardsAvailable, offer) => {
  startStore();
  const cardsActive = cards ? Promise.resolve(cards) : Promise.reject(new Error());
  jest.spyOn(CreditCardsService, 'getCardActive').mockReturnValue(cardsActive);
  jest
    .spyOn(CreditCardsService, 'getCreditCardsOfferAvailable')
    .mockResolvedValue({ limit: { value: 1, currency: 'ARS' }, creditCardsAvailable });
  const banner = await loadCards([{ account: '345' }] as SavingAccount[]);
  expect(banner && [banner.typeRequest, banner.hasBlackOffer]).toEqual(offer);
});
