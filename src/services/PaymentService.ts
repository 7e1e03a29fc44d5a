import { LUMONET_URL } from '@/constants/config';
import { sortList } from '@/utils/lists';

import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import type * as T from './PaymentService.types';
import type { SecondFactorToken } from './SecondFactorToken';

const PAYMENT_URL = `${LUMONET_URL}api/v1/payment`;
const CATALOGUE_URL = `${LUMONET_URL}api/v1/catalogs/payment`;

const sectorUrl = (code: string, children: string) =>
  `${CATALOGUE_URL}/sector/${encodeURIComponent(code)}/${children}`;

type Account = Pick<T.DebitedAccount, 'account' | 'subAccount'>;

/** The bank's own way to pay bills, with a catalogue and saved services of its own. */
export const PaymentService = {
  getDebts: () => HttpClient.get(`${PAYMENT_URL}/debts`).json(),

  /** What is due at one service, the earliest first. */
  async getDebtsFromService(service: {
    clientId: string;
    invoiceId: string;
    organizationId: string;
  }): Promise<T.ServiceDebt[]> {
    const debts = await HttpClient.get(`${PAYMENT_URL}/service-debts`, service).list<T.ServiceDebt>();
    return sortList(debts, 'paymentDue');
  },

  getServices: () =>
    HttpClient.get(`${PAYMENT_URL}/services`).list<T.ServiceDebt>({ organizationDescription: '' }),

  async addService(
    { code }: Pick<T.ServiceOrganization, 'code'>,
    clientId: string,
    { account, subAccount }: Account,
  ): Promise<void> {
    await HttpClient.post(`${PAYMENT_URL}/services`, {
      clientId,
      automaticDebit: false,
      organizationCode: code,
      userDescription: '',
      accountNumber: account,
      subAccount,
    }).done();
  },

  async removeService({ organizationCode, clientId }: T.ServiceDebt): Promise<void> {
    await HttpClient.dilit(`${PAYMENT_URL}/services`, { organizationCode, clientId }).done();
  },

  /** Loads the paid bills, the newest first. `page` starts at 1. */
  getHistory: (page: { page: number; pageSize: number }) =>
    HttpClient.get(`${PAYMENT_URL}/history`, page).record<T.PaymentHistoryPage>({
      results: [{ paymentService: {} }],
    }),

  async setAutomaticDebit(
    service: T.ServiceDebt,
    automaticDebit: boolean,
    { account, subAccount }: Account,
  ): Promise<void> {
    const body = { ...service, automaticDebit, accountNumber: account, subAccount };
    await HttpClient.put(`${PAYMENT_URL}/services/automatic-debit`, body).done();
  },

  getSectors: () => HttpClient.get(`${CATALOGUE_URL}/sector`).list<T.ServiceOrganization>({ name: '' }),
  getSubSectors: (code: string) =>
    HttpClient.get(sectorUrl(code, 'sub-sectors')).list<T.ServiceOrganization>({ name: '' }),
  getOrganization: (code: string) =>
    HttpClient.get(sectorUrl(code, 'organizations')).list<T.ServiceOrganization>({ name: '' }),
  getSelectedOrganization: (code: string) =>
    HttpClient.get(
      `${CATALOGUE_URL}/organization/${encodeURIComponent(code)}`,
    ).record<T.ServiceOrganization>(),

  /** Moves money: never retry it without asking the customer. */
  async payService(
    debt: T.ServiceDebt,
    account: T.DebitedAccount,
    secondFactor: SecondFactorToken | null,
    alternativeAmount?: number,
  ): Promise<T.PaymentHistoryItem> {
    const organization = await PaymentService.getSelectedOrganization(debt.organizationCode);
    const isFree = organization.paymentType === 'WITHOUT_DEBT' && Boolean(alternativeAmount);
    if (isFree) debt.currency = account.currency;
    const paid = isFree ? alternativeAmount : debt.amount;
    // The customer confirmed the typed amount and no other.
    if (alternativeAmount && paid !== alternativeAmount) throw new ServiceError(undefined, 'INVALID_AMOUNT');

    const { account: accountNumber, subAccount, cbu, currency, module } = account;
    const body: T.ServicePaymentBody = {
      account: { accountNumber, subAccount, cbu, currency, module },
      debt: { ...debt, alternativeAmount: paid },
      organization,
    };
    const request = await HttpClient.securePost(`${PAYMENT_URL}/payments`, body, secondFactor);
    return request.record<T.PaymentHistoryItem>({ paymentService: {} });
  },
};
