import { LUMONET_URL } from '@/constants/config';
import { latestDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { isCBU } from '@/utils/isCBU';

import { HttpClient } from './http/HttpClient';
import type * as T from './TransferService.types';

const API_URL = `${LUMONET_URL}api/v1`;
const TRANSFER_URL = `${API_URL}/transfer`;

const createBodyOf = ({
  account,
  beneficiary,
  reason,
  amount,
  reference,
  email,
  contactNotVisible,
}: T.TransferRequest): T.TransferCreateBody => ({
  amount,
  concept: reason.value,
  contactAlias: beneficiary.alias,
  contactBank: beneficiary.bank,
  contactModule: beneficiary.module,
  contactPersonalData: {
    documentNumber: beneficiary.contactDocumentNumber,
    documentType: beneficiary.documentType,
    fullName: beneficiary.contactName,
  },
  currency: account.currency,
  destinationReference: { reference: beneficiary.cbu, type: isCBU(beneficiary.cbu) ? 'CBU' : 'ALIAS' },
  notificationEmails: email ? [email] : undefined,
  originReference: { reference: account.cbu, type: 'CBU' },
  ownContact: beneficiary.cbu === account.cbu,
  reference,
  sequenceNumber: '',
  source: 'LUMONET_APP',
  contactNotVisible,
});

/** Transfers to a CBU, CVU or alias that are carried out at once. */
export const TransferService = {
  /** Moves money: never retry it without asking the customer. */
  async create(transfer: T.TransferRequest): Promise<T.TransferAnswer> {
    const request = await HttpClient.securePost(TRANSFER_URL, createBodyOf(transfer), transfer.tokenValidate);
    return request.record();
  },

  async getReasons(): Promise<T.TransferReason[]> {
    const reasons = await HttpClient.get(`${API_URL}/catalogs/transfer/concepts`).list<
      Omit<T.TransferReason, 'title' | 'value'>
    >();
    return reasons.map((reason) => ({ ...reason, title: reason.description, value: reason.code }));
  },

  /** Loads a page of transfers. `pgPage` starts at 1. Default period: the last twelve months. */
  getTransfers: ({
    dateFrom = Formatter.substractDate(1, 'year'),
    dateTo = latestDay(),
    pgPage,
    pgSize,
    progPending,
  }: T.TransferPage): Promise<T.TransferRecord[]> =>
    HttpClient.get(TRANSFER_URL, {
      sinceDate: dateFrom,
      untilDate: dateTo,
      page: pgPage,
      pageSize: pgSize,
      programmablesPending: progPending,
      status: 'COMPLETED',
    }).listIn('results', {
      originSubAccount: { currency: '' },
      destinationSubAccount: { contact: { fullName: '' } },
    }),

  /** The payments that the customer received by QR. */
  getQRPayments: ({
    dateFrom = Formatter.substractDate(1, 'year'),
    dateTo = Formatter.substractDate(-1, 'year'),
    pgPage,
    pgSize,
  }: Omit<T.TransferPage, 'progPending'>): Promise<unknown[]> =>
    HttpClient.get(`${API_URL}/debin/qr`, {
      dateFrom,
      dateTo,
      page: pgPage,
      pageSize: pgSize,
      coelsaStatus: 'CREDITED',
      type: 'DEBIN_QR',
    }).listIn('results'),
};
