import { EnumErrorPMC } from '@/constants/EnumPMC';
import { WRONG_CODE } from '@/constants/serverCodes';
import { carefulSender } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { lookOnce } from '@/services/lookFor';
import { PMCService } from '@/services/PMCService';
import type {
  PMCCompany,
  PMCInvoice,
  PMCPaymentBody,
  PMCPaymentResult,
  PMCUserAccount,
} from '@/services/PMCService.types';
import { paymentIdOf } from '@/services/paymentIdOf';
import { paymentTicketOf } from '@/services/paymentTicketOf';
import { getClient } from '@/services/pmc/getClient';
import { prismaLogin } from '@/services/pmc/prismaLogin';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { saveFirst } from '@/services/saveFirst';
import type { PaymentTicketRequest } from '@/services/TemplateService.types';
import { isSameNumber } from '@/utils/texts';

import { isSubscribed, subscribe } from '../subscribe';

export type BillOrder = {
  organization: PMCCompany;
  invoice: PMCInvoice;
  /** Whether to save the service for the customer. */
  saves: boolean;
  secondFactor: SecondFactorToken | null;
};

const ARS = 'ARS';

function bodyOf({ organization, invoice }: BillOrder, account: PMCUserAccount): PMCPaymentBody {
  const { amount, client_id, company, due_date, invoice_id } = invoice;
  return {
    client: getClient(),
    invoice: {
      company_id: company.id,
      category_id: organization.category.id,
      customer_id: client_id,
      amount,
      currency: ARS,
      ...(invoice_id ? { invoice_id, due_date, manually_added: false } : { manually_added: true }),
    },
    payment: { amount, currency: ARS, account: { ...account, currency: ARS } },
  };
}

/** Returns the data for the receipt of a payment just made. */
const ticketOfResult = ({ invoice, payment }: PMCPaymentResult): PaymentTicketRequest => ({
  amount: payment.amount,
  clientId: invoice.customer_id,
  controlNumber: payment.control_number,
  currency: payment.currency,
  module: 'CA',
  organizationCode: invoice.company_name,
  paymentDate: payment.payment_date.slice(0, 19),
  providerAccountNumber: payment.account?.number ?? payment.card?.card_number ?? '',
  transactionNumber: payment.transaction_number,
});

/** Whether the payment was refused for a reason that the app doesn't know. The customer's account may be closed then. */
function isUnexplained(error: unknown): boolean {
  const { code, isUnclear } = ServiceError.from(error);
  return !isUnclear && code !== WRONG_CODE && !(code in EnumErrorPMC);
}

/**
 * Returns a function that pays the bill of one confirmation, once. That returns another function, which builds the data
 * for the receipt: if the bank's answer lacks a detail, only the receipt fails, not the payment.
 */
export function billSender() {
  let findAccount = prismaLogin();
  let isSaved = false;
  return carefulSender({
    kind: 'bill',
    async prepare({ organization, invoice: { client_id }, saves }) {
      await findAccount();
      if (!saves) return;
      const service = { company: organization, client_id };
      // The network may refuse a service that it has saved already, for instance at an earlier try.
      await saveFirst(subscribe({ ...service, saves })).catch(async (error) => {
        if (!isSaved && !(await lookOnce(() => isSubscribed(service)))) throw error;
      });
      isSaved = true;
    },
    async send(order: BillOrder) {
      const account = await findAccount();
      return PMCService.postPayment(bodyOf(order, account), order.secondFactor).catch((error) => {
        if (isUnexplained(error)) findAccount = prismaLogin(true);
        throw error;
      });
    },
    idIn: ({ payment }) => payment.transaction_number && String(payment.transaction_number),
    list: async () => (await PMCService.getHistory({ page: 1, pageSize: 15 })).results,
    idOf: paymentIdOf,
    // The network and the bank may write a company's name differently, so it isn't compared.
    isSame: ({ amount, paymentService: { clientId } }, { invoice }) =>
      amount === invoice.amount && isSameNumber(clientId, invoice.client_id),
    retryCodes: [EnumErrorPMC.B75],
    tell: ({ answer, entry }) =>
      answer ? () => ticketOfResult(answer) : entry && (() => paymentTicketOf(entry)),
  });
}
