import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type { RefinancingOffer, TwoValidations } from './LoanService.types';
import { saveDocument } from './saveDocument';

const API_URL = `${LUMONET_URL}api/v1`;

/** New terms for a debt. The bank finds the offer by the logged-in customer, so no call needs an id. */
export const RefinancingService = {
  async getOffer(): Promise<RefinancingOffer> {
    const request = HttpClient.get(`${API_URL}/refinancing/offer`);
    const offer = await request.record<RefinancingOffer>({ amount: 0, dues: [], duesNumber: 0 });
    return { ...offer, duesNumber: offer.dues.length || offer.duesNumber };
  },

  /** Takes the offer: never retry it without asking the customer. */
  async constitute(headers: TwoValidations): Promise<void> {
    await HttpClient.post(`${API_URL}/refinancing`, {}, headers).done();
  },

  /** Writes the terms to a file and gives its path. */
  async tycConstitute(): Promise<string> {
    const { content } = await HttpClient.get(
      `${API_URL}/template/api-documentation/REFINANCING_TYC/template`,
    ).record<{ content?: string }>();
    return saveDocument('refinanciacion_terminos_condiciones.pdf', content);
  },
};
