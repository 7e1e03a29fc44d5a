import type {
  PaymentHistoryItem,
  PaymentHistoryPage,
  ServiceDebt,
  ServiceOrganization,
  ServicePaymentBody,
} from '../../src/services/PaymentService.types.ts';
import { area } from '../frame/area.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { Refusal } from '../frame/Refusal.ts';
import {
  type Bill,
  type BillPayments,
  numberOf,
  openBills,
  payBill,
  type SavedService,
} from '../payments/billPayments.ts';
import { type Company, categories, companies, companyOf } from '../payments/catalogue.ts';

const PAYMENT = 'api/v1/payment';
const CATALOGUE = 'api/v1/catalogs/payment';

const REFUSALS = {
  funds: 'INSUFFICIENT_FOUND',
  limit: 'EXCEED_LIMIT',
  repeated: 'SERVICE_PAYMENT_DUPLICATED_PAYMENT',
};

const paymentTypeOf = ({ kind }: Company) =>
  kind === 'free' ? 'WITHOUT_DEBT' : kind === 'statement' ? 'WITH_DEBT' : 'WITH_INVOICE';

const organizationOf = (company: Company): ServiceOrganization => ({
  code: company.id,
  name: company.name,
  paymentType: paymentTypeOf(company),
  allowUsd: false,
  identificationDescription: company.identification.dataLabel,
  currency: 'ARS',
});

const sectorOf = ({ id, name }: { id: string; name: string }): ServiceOrganization => ({
  code: id,
  name,
  childType: categories.some(({ type }) => type === id) ? 'SUBSECTOR' : 'ORGANIZATION',
  paymentType: '',
  allowUsd: false,
  identificationDescription: '',
  currency: 'ARS',
});

const debtOf = ({ company, clientId }: SavedService, bill?: Bill): ServiceDebt => ({
  organizationCode: company.id,
  organizationDescription: company.name,
  clientId,
  amount: bill ? fromCents(bill.amount) : 0,
  currency: 'ARS',
  symbol: '$',
  paymentDue: bill?.due ?? '',
  automaticDebit: false,
  paymentWithoutInvoice: paymentTypeOf(company) !== 'WITH_INVOICE',
  invoiceId: bill?.id ?? '',
});

/** Bill payments through the bank itself, and the history of all bills, also of those paid through `paymentNetwork`. */
export const billPayments = area<BillPayments>({
  start: openBills,

  routes: {
    [`GET ${PAYMENT}/history`]: (call, { of }): PaymentHistoryPage => pageOf(call, of(call.customer).paid),

    [`GET ${PAYMENT}/services`]: ({ customer }, { of, unpaid }): ServiceDebt[] =>
      of(customer).services.map((service) =>
        debtOf(
          service,
          unpaid.find(
            ({ company, clientId }) => company === service.company && clientId === service.clientId,
          ),
        ),
      ),

    [`POST ${PAYMENT}/services`]: (call, { of }) => {
      const { organizationCode, clientId = '' } = call.body<ServiceDebt>();
      const company = companyOf(organizationCode);
      if (!/^\d+$/.test(clientId)) throw new Refusal(422, 'CLIENT_ID_NOT_FOUND');
      const { services } = of(call.customer);
      if (!services.some((known) => known.company === company && known.clientId === clientId))
        services.push({ company, clientId });
    },

    [`DELETE ${PAYMENT}/services`]: (call, { of }) => {
      const { organizationCode, clientId } = call.body<ServiceDebt>();
      const { services } = of(call.customer);
      const index = services.findIndex(
        (known) => known.company.id === organizationCode && known.clientId === clientId,
      );
      if (index < 0) throw new Refusal(404, 'SERVICE_NOT_FOUND');
      services.splice(index, 1);
    },

    [`GET ${PAYMENT}/service-debts`]: ({ query }, { unpaid }): ServiceDebt[] => {
      const company = companyOf(query.organizationId);
      if (!/^\d+$/.test(query.clientId ?? '')) throw new Refusal(404, 'CLIENT_ID_NOT_FOUND');
      return unpaid
        .filter((bill) => bill.company === company && bill.clientId === query.clientId)
        .map((bill) => debtOf(bill, bill));
    },

    [`POST ${PAYMENT}/payments`]: (call, bills): PaymentHistoryItem => {
      const { account, debt, organization } = call.body<ServicePaymentBody>();
      const company = companyOf(organization?.code);
      const clientId = String(debt?.clientId ?? '');
      if (numberOf(company, clientId)?.suspicious) throw new Refusal(422, 'SUSPICIOUS_DEBT');
      const billId = debt?.manuallyAdded ? undefined : debt?.invoiceId;
      if (paymentTypeOf(company) === 'WITH_INVOICE' && !billId) throw new Refusal(422, 'DEBT_NOT_FOUND');
      return payBill(call, bills, {
        company,
        clientId,
        amount: toCents(debt?.alternativeAmount),
        billId: billId || undefined,
        accountNumber: account?.accountNumber,
        refusals: REFUSALS,
      });
    },

    [`GET ${CATALOGUE}/sector`]: () => categories.filter(({ type }) => type === '0').map(sectorOf),
    [`GET ${CATALOGUE}/sector/:code/sub-sectors`]: (call) =>
      categories.filter(({ type }) => type === call.param('code')).map(sectorOf),
    [`GET ${CATALOGUE}/sector/:code/organizations`]: (call) =>
      companies.filter(({ category }) => category.id === call.param('code')).map(organizationOf),
    [`GET ${CATALOGUE}/organization/:code`]: (call) => organizationOf(companyOf(call.param('code'))),
  },
});
