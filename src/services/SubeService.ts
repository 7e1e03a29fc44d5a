import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type * as T from './SubeService.types';

const SUBE_URL = `${LUMONET_URL}api/v1/sube`;

const cardUrl = (cardNumber: string, path: string) =>
  `${SUBE_URL}/card/${encodeURIComponent(cardNumber)}/${path}`;

/** The card for public transport: which ones the customer has, and what is loaded onto them. */
export const SubeService = {
  getTotems: () => HttpClient.get(`${SUBE_URL}/totems`).list<T.SubeTotem>({ address: '', province: '' }),

  getCards: () => HttpClient.get(`${SUBE_URL}/cards`).listOrNone<T.SubeCard>({ cardNumber: '' }),

  getAvailableAmounts: () =>
    HttpClient.get(`${SUBE_URL}/card/available-amounts`).list<T.SubeAvailableAmount>(),

  async deleteCard({ cardNumber }: Pick<T.SubeCard, 'cardNumber'>): Promise<void> {
    await HttpClient.dilit(`${SUBE_URL}/card`, { cardNumber }).done();
  },

  async createSubeCard({ cardNumber, cardOwnerFullName }: Omit<T.SubeCard, 'id'>): Promise<void> {
    const card = { cardNumber: cardNumber.replace(/\s/g, ''), cardOwnerFullName };
    await HttpClient.post(`${SUBE_URL}/card`, card).done();
  },

  /** Fails for a number that no card has. */
  async validateCard(cardNumber: string): Promise<void> {
    await HttpClient.get(cardUrl(cardNumber, 'validate-card-number')).done();
  },

  /** Moves money: never retry it without asking the customer. */
  chargeSube: ({ cardNumber, ...load }: T.SubeChargeRequest) =>
    HttpClient.post(cardUrl(cardNumber, 'amount-load'), load).record<T.SubeChargeResult>(),

  getLoadedCards: () => HttpClient.get(`${SUBE_URL}/loads`).list<T.SubeLoad>(),
};
