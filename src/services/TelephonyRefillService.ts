import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type * as T from './TelephonyRefillService.types';

const TELEPHONY_URL = `${LUMONET_URL}api/v1/refill/telephony`;

/** Credit for mobile phones: the numbers that the customer saved, and what was loaded onto any number. */
export const TelephonyRefillService = {
  getContacts: () =>
    HttpClient.get(TELEPHONY_URL).list<T.PhoneTopUpContact>({ phoneNumber: '', provider: '' }),

  async createContact({ phoneNumber, phoneOwnerFullName, provider }: T.PhoneTopUpContact): Promise<void> {
    await HttpClient.post(`${TELEPHONY_URL}/`, { phoneNumber, phoneOwnerFullName, provider }).done();
  },

  async editContact(contact: T.PhoneContactEdit): Promise<void> {
    await HttpClient.put(`${TELEPHONY_URL}/`, contact).done();
  },

  async deleteContact({ phoneNumber }: Pick<T.PhoneTopUpContact, 'phoneNumber'>): Promise<void> {
    await HttpClient.dilit(`${TELEPHONY_URL}/`, { phoneNumber }).done();
  },

  /** Moves money: never retry it without asking the customer. */
  async chargeTelephonyAmount(charge: T.PhoneChargeRequest): Promise<void> {
    await HttpClient.post(`${TELEPHONY_URL}/amount-load`, charge).done();
  },

  getAvailableAmounts: () => HttpClient.get(`${TELEPHONY_URL}/available-amounts`).list<T.PhoneTopUpAmount>(),
  getAvailableProviders: () => HttpClient.get(`${TELEPHONY_URL}/available-providers`).list<T.PhoneProvider>(),
  getLoads: () => HttpClient.get(`${TELEPHONY_URL}/loads`).list<T.PhoneTopUpLoad>(),
};
