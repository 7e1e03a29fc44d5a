import type {
  PMCDebtsDetails,
  PMCInvoice,
  PMCInvoicesBody,
  PMCPaymentBody,
  PMCPaymentResult,
  PMCSubscriptionBody,
} from '../../src/services/PMCService.types.ts';
import { area } from '../frame/area.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Bill, numberOf, payBill } from '../payments/billPayments.ts';
import { categories, companies, companyOf } from '../payments/catalogue.ts';
import { clientNumbers } from '../payments/clientNumbers.ts';
import { billPayments } from './billPayments.ts';

const BASE = 'api/v1/service-payments';

const REFUSALS = { funds: 'INSUFFICIENT_BALANCE', limit: 'PAYMENT_EXCEED_LIMIT', repeated: 'B75' };

const invoiceOf = ({ id, company, clientId, amount, due }: Bill): PMCInvoice => ({
  amount: fromCents(amount),
  annual: company.has_annual_billing,
  client_id: clientId,
  company,
  currency: 'ARS',
  due_date: due,
  invoice_id: id,
  screen_description: `Factura ${id}`,
});

/** Refuses a client number with anything but digits. */
function checkNumber(clientId: unknown): asserts clientId is string {
  if (typeof clientId !== 'string' || !/^\d+$/.test(clientId)) throw new Refusal(422, 'B44');
}

/** Bill payments through the network that many banks and companies share. */
export const paymentNetwork = area({
  routes: {
    [`POST ${BASE}/login`]: ({ bank, customer }) => ({
      client: {
        accounts: bank.ledger
          .of(customer.username)
          .map(({ currency, number }) => ({ currency, number, type: 'CA' })),
      },
    }),

    [`GET ${BASE}/categories`]: () => ({ categories }),
    'GET v1/companies': () => ({ companies }),
    [`GET ${BASE}/categories-companies`]: () => ({ categories, companies }),

    [`POST ${BASE}/invoices-details`]: (call) => {
      const { company_id, client_id } = call.body<PMCInvoicesBody>();
      const company = companyOf(company_id);
      checkNumber(client_id);
      if (numberOf(company, client_id)?.silent) return { invoices: [] };
      const invoices = billPayments
        .of(call.bank)
        .unpaid.filter((bill) => bill.company === company && bill.clientId === client_id);
      if (invoices.length === 0) throw new Refusal(404, 'B47');
      return { invoices: invoices.map(invoiceOf) };
    },

    [`POST ${BASE}/debts-details`]: ({ bank, customer }): PMCDebtsDetails => {
      const { of, unpaid } = billPayments.of(bank);
      const { services } = of(customer);
      if (services.length === 0) throw new Refusal(404, 'B65');
      return {
        debts: unpaid
          .filter((bill) =>
            services.some(({ company, clientId }) => company === bill.company && clientId === bill.clientId),
          )
          .sort((one, other) => (one.due < other.due ? -1 : 1))
          .map(invoiceOf),
        accessions: services.map(({ company, clientId }) => ({ client_id: clientId, company })),
      };
    },

    [`POST ${BASE}/subscriptions`]: (call) => {
      const { company_id, client_id, subscription_type } = call.body<PMCSubscriptionBody>();
      const company = companyOf(company_id);
      checkNumber(client_id);
      const { services } = billPayments.of(call.bank).of(call.customer);
      const index = services.findIndex((known) => known.company === company && known.clientId === client_id);
      if (subscription_type === 'B' && index >= 0) services.splice(index, 1);
      if (subscription_type === 'A' && index < 0) services.push({ company, clientId: client_id });
      return 'OK'; // a plain text, like the network's answer
    },

    [`POST ${BASE}/banks_payments`]: (call): PMCPaymentResult => {
      const { invoice, payment } = call.body<PMCPaymentBody>();
      const company = companyOf(invoice?.company_id);
      checkNumber(invoice?.customer_id);
      if (payment?.amount !== invoice?.amount) throw new Refusal(422, 'INVALID_AMOUNT');
      const paid = payBill(call, billPayments.of(call.bank), {
        company,
        clientId: invoice.customer_id,
        amount: toCents(invoice.amount),
        billId: invoice.invoice_id,
        accountNumber: payment?.account?.number,
        refusals: REFUSALS,
      });
      return {
        invoice: { customer_id: paid.paymentService.clientId, company_name: company.name },
        payment: {
          amount: paid.amount,
          control_number: paid.controlNumber,
          currency: paid.currency,
          payment_date: `${paid.paymentDate}.000-03:00`,
          transaction_number: paid.transactionNumber,
          account: { number: paid.providerAccountNumber },
        },
      };
    },
  },

  guide: () => ({
    title: 'Pagar servicios',
    text: 'Buscá la empresa e ingresá uno de estos números. Con cualquier otro no hay nada que pagar, y uno con letras es incorrecto.',
    rows: clientNumbers.map(({ company, clientId, situation }) => ({
      title: clientId,
      text: situation,
      detail: company,
    })),
  }),
});
