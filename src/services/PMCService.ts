import { LUMONET_URL } from '@/constants/config';

import { complete } from './http/complete';
import { HttpClient } from './http/HttpClient';
import type { PaymentHistoryPage } from './PaymentService.types';
import type * as T from './PMCService.types';
import type { SecondFactorToken } from './SecondFactorToken';

const NETWORK_URL = `${LUMONET_URL}api/v1/service-payments`;

/** Values for what the network may leave out about a company, and about its bills. */
const company = { name: '', identification: {}, category: {} } as const;
const invoice = { company, currency: 'ARS' } as const;

/** The payment network, through which most bills are paid. The bank speaks to it for the app. */
export const PMCService = {
  login: (body: T.PMCSessionBody) =>
    HttpClient.post(`${NETWORK_URL}/login`, body)
      .changesNothing()
      .record<{
        client: { accounts: (T.PMCUserAccount & { currency: string })[] };
      }>({ client: { accounts: [] } }),

  getCategories: () => HttpClient.get(`${NETWORK_URL}/categories`).json(),
  getCompanies: () => HttpClient.get(`${LUMONET_URL}v1/companies`).json(),

  getSectorsSubSectorsAndCompanies: () =>
    HttpClient.get(`${NETWORK_URL}/categories-companies`).record<{
      categories: T.PMCCategory[];
      companies: T.PMCCompany[];
    }>({ categories: [{ name: '' }], companies: [company] }),

  getInvoicesDetails: (body: T.PMCInvoicesBody) =>
    HttpClient.post(`${NETWORK_URL}/invoices-details`, body)
      .changesNothing()
      .record<{ invoices: T.PMCInvoice[] }>({
        invoices: [{ ...invoice, company: { ...company, id: body.company_id } }],
      }),

  /** Loads the customer's due bills and saved services. */
  async getDebts_details(body: T.PMCSessionBody): Promise<T.PMCDebtsDetails> {
    const { debts, accessions } = await HttpClient.post(`${NETWORK_URL}/debts-details`, body)
      .changesNothing()
      .record<T.PMCDebtsDetails>({ debts: [invoice] });
    return { debts, accessions: accessions && (complete(accessions, [{ company }]) as T.PMCAccession[]) };
  },

  /** Saves a service or forgets it. */
  async subscription(body: T.PMCSubscriptionBody): Promise<void> {
    await HttpClient.post(`${NETWORK_URL}/subscriptions`, body).done();
  },

  /** Moves money: never retry it without asking the customer. */
  async postPayment(
    body: T.PMCPaymentBody,
    secondFactor: SecondFactorToken | null,
  ): Promise<T.PMCPaymentResult> {
    const request = await HttpClient.securePost(`${NETWORK_URL}/banks_payments`, body, secondFactor);
    return request.record<T.PMCPaymentResult>({ invoice: {}, payment: {} });
  },

  /** Loads the paid bills, the newest first. `page` starts at 1. */
  getHistory: (page: { page: number; pageSize: number }) =>
    HttpClient.get(`${LUMONET_URL}api/v1/payment/history`, page).record<PaymentHistoryPage>({
      results: [{ paymentService: {} }],
    }),
};
