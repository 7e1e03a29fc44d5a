import { LUMONET_URL } from '@/constants/config';
import { isCBU } from '@/utils/isCBU';

import { HttpClient } from './http/HttpClient';
import type * as T from './ScheduledTransferService.types';

const API_URL = `${LUMONET_URL}api/v1/programmable/transfer`;

const createBodyOf = ({
  beneficiary,
  reason,
  account,
  ...rest
}: T.ScheduledTransferRequest): T.ScheduledTransferCreateBody => ({
  amount: rest.amount,
  concept: reason.value,
  contactEmail: rest.contactEmail,
  contactNotVisible: rest.contactNotVisible,
  contactFullName: beneficiary.contactName,
  currency: account.currency,
  destinationCBU: beneficiary.cbu,
  destinationDocumentNumber: beneficiary.contactDocumentNumber,
  ejecutionDate: rest.ejecutionDate,
  originCBU: account.cbu,
  programmableType: rest.programmableType,
  reference: isCBU(beneficiary.cbu) ? 'CBU' : 'ALIAS',
});

/** Transfers that the bank makes by itself on the days that the customer chose. */
export const ScheduledTransferService = {
  /** Leads to payments: never retry it without asking the customer. */
  async create(transfer: T.ScheduledTransferRequest): Promise<unknown> {
    const request = await HttpClient.securePost(API_URL, createBodyOf(transfer), transfer.tokenValidate);
    return request.done();
  },

  async editTransfer({ tokenValidate, ...changed }: T.ScheduledTransferEdit): Promise<unknown> {
    const request = await HttpClient.securePost(`${API_URL}/edit`, changed, tokenValidate);
    return request.done();
  },

  deleteTransfer: (groupProgrammed: string): Promise<unknown> =>
    HttpClient.post(`${API_URL}/delete?groupProgrammed=${encodeURIComponent(groupProgrammed)}`, {}).done(),

  /** Tells the bank that a run which had waited for its funds has been paid. */
  makePendingTransfer: (transferenceToken: string): Promise<unknown> =>
    HttpClient.post(
      `${API_URL}/pending/edit?transferenceToken=${encodeURIComponent(transferenceToken)}`,
      {},
    ).done(),

  getTransfers: (): Promise<T.ScheduledTransferRecord[]> =>
    HttpClient.get(`${API_URL}/history`).list({ bank: '', destinationCBU: '', ejecutionDate: '' }),
};
