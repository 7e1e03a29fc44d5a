import type { MepHistoryItem, MepHistoryPage } from '../../src/services/DollarMepService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addMonths, monthEnds, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { priceOn } from '../frame/dollarPrice.ts';
import { written } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { fundOf } from '../funds/catalogue.ts';
import { ORDER_TEXTS, pastOrders } from '../funds/pastOrders.ts';
import { firstTenures, PURCHASE } from '../investments/firstInvestors.ts';
import type { Investor } from '../investments/Investor.ts';
import { rightToInvest, WITHDRAWN } from '../investments/rightToInvest.ts';

/** Customers who have an investment account from the start. All others can open one. */
const WITH_ACCOUNT = ['cliente', 'dolarbloqueado', 'inversora', 'contope', 'sincomprobar'];

const BASE = 'api/v1/exchanges/dollar-mep';
const OPENED_LATER = 'investmentAccountLater';

/** The account for bonds and funds, with its history and documents. */
export const investmentAccount = area<PerCustomer<Investor>>({
  guide: () => ({
    title: 'Inversiones',
    text: 'Entrá con "inversora" para ver compras de dólar MEP en cada estado, con "amigo" para abrir la cuenta inversora.',
    switches: [
      { name: WITHDRAWN, label: 'Nadie puede invertir: el banco les quitó el permiso' },
      { name: OPENED_LATER, label: 'Las cuentas inversoras no se abren en el momento' },
    ],
  }),
  start: perCustomer((customer, bank) => {
    const hasAccount = WITH_ACCOUNT.includes(customer.username);
    return {
      ...(hasAccount && { accountNumber: numberOf(customer) }),
      tenures: firstTenures(customer.username, bank.clock.now()),
      history: hasAccount ? lastYear(customer, bank) : [],
    };
  }),
  routes: {
    [`GET ${BASE}/account`]: ({ bank, customer, query }, of) => {
      bank.ledger.find({ owner: customer.username, number: query.number ?? '' });
      const { accountNumber } = of(customer);
      return accountNumber ? { accountNumber, status: 'ACTIVE' } : {};
    },
    [`POST ${BASE}/account`]: (call, of) => {
      const { customer, bank } = call;
      const { creditAccount, debitAccount } = call.body<Record<string, { cbu?: string }>>();
      bank.ledger.find({ owner: customer.username, cbu: creditAccount?.cbu ?? '', currency: 'USD' });
      bank.ledger.find({ owner: customer.username, cbu: debitAccount?.cbu ?? '', currency: 'ARS' });
      if (bank.isOn(OPENED_LATER) || rightToInvest(bank, customer).status !== 'ENABLED')
        throw new Refusal(409, 'DOLLAR_MEP_ACCOUNT_CREATION_FAILED');
      of(customer).accountNumber = numberOf(customer);
    },

    'GET api/v1/investments/dolar-mep/user-status': ({ bank, customer }) => rightToInvest(bank, customer),

    [`GET ${BASE}/history`]: (call, of): MepHistoryPage =>
      pageOf(call, of(call.customer).history, { dayOf: ({ operation }) => operation.created.slice(0, 10) }),
    [`GET ${BASE}/ticket`]: async ({ customer, query }, of) => {
      const item = of(customer).history.find(({ id }) => String(id) === query.id);
      if (!item) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      return { template: await receiptOf(item, customer) };
    },

    [`GET ${BASE}/statement-history`]: (call, of) => ({
      dates: closings(entriesOf(of(call.customer), call), call.bank),
    }),
    [`GET ${BASE}/summary`]: async (call, of) => {
      const { bank, customer, query } = call;
      const { date = '', account = '' } = query;
      bank.ledger.find({ owner: customer.username, number: account });
      const investor = of(customer);
      const entries = entriesOf(investor, call);
      if (!closings(entries, bank).includes(date)) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      const monthly = entries.filter(({ at }) => at.startsWith(date.slice(0, 7)));
      return { template: await statementOf(investor, customer, date, monthly) };
    },
  },
});

const numberOf = ({ documentNumber }: Customer) => `7${documentNumber.slice(-6)}`;

/** Returns the dollar purchases of the last twelve months, read from the movements of the savings accounts. */
const lastYear = ({ username }: Customer, { ledger, clock }: Bank): MepHistoryItem[] =>
  ledger
    .of(username)
    .flatMap(({ currency, movements, number }) =>
      movements
        .filter(
          ({ description, at }) =>
            ['Compra de dólares', PURCHASE].includes(description) && at > addMonths(clock.today(), -12),
        )
        .map(({ transactionNum, at, amount }) => ({
          id: Number(transactionNum),
          instrument: currency === 'ARS' ? ('AL30' as const) : ('AL30D' as const),
          flow: currency === 'ARS' ? ('DEBIT' as const) : ('CREDIT' as const),
          amount: Math.abs(amount) / 100,
          creditAmount: dollarsOf(Math.abs(amount) / 100, currency, at),
          ticketId: transactionNum,
          operation: { created: at, subAccount: { accountNumber: number } },
        })),
    )
    .sort((one, other) => other.operation.created.localeCompare(one.operation.created));

const dollarsOf = (amount: number, currency: string, at: string) =>
  currency === 'USD' ? amount : Math.round((amount / priceOn(at.slice(0, 10))) * 100) / 100;

export const operationOf = ({ instrument, flow }: MepHistoryItem) => {
  if (flow === 'CREDIT') return 'Acreditación de dólares';
  return instrument.startsWith('AL30') ? PURCHASE : 'Venta de dólar MEP';
};

const amountOf = ({ amount, flow }: MepHistoryItem) =>
  written(Math.round(amount * 100), flow === 'CREDIT' ? 'USD' : 'ARS');

const holderOf = ({ firstName, lastName, cuil }: Customer): [string, string][] => [
  ['Titular', `${firstName} ${lastName}`],
  ['CUIL', cuil],
];

const receiptOf = (item: MepHistoryItem, customer: Customer) =>
  documentOf({
    title: operationOf(item),
    rows: [
      ['Importe', amountOf(item)],
      ['Fecha', writtenDate(item.operation.created)],
      ['Cuenta', item.operation.subAccount.accountNumber],
      ['Número de operación', item.ticketId],
      ...holderOf(customer),
    ],
  });

type Entry = { at: string; text: string; amount: string };

/** Returns the trades in dollars and the orders of funds, the newest first. */
const entriesOf = ({ history }: Investor, { customer, bank }: { customer: Customer; bank: Bank }): Entry[] =>
  [
    ...history.map((item) => ({
      at: item.operation.created,
      text: operationOf(item),
      amount: amountOf(item),
    })),
    ...pastOrders(customer, bank).map(({ created: at, type, species, amount }) => {
      const { name, currency } = fundOf({ species });
      return { at, text: `${ORDER_TEXTS[type]} ${name}`, amount: written(amount, currency) };
    }),
  ].sort((one, other) => other.at.localeCompare(one.at));

/** Returns the days of the monthly statements. */
function closings(entries: readonly Entry[], { clock }: Bank): string[] {
  const first = entries.at(-1);
  return first ? monthEnds(first.at.slice(0, 10), clock.today()) : [];
}

const statementOf = (
  { accountNumber = '' }: Investor,
  customer: Customer,
  date: string,
  entries: readonly Entry[],
) =>
  documentOf({
    title: `Resumen de cuenta inversión al ${writtenDate(date)}`,
    rows: [
      ...holderOf(customer),
      ['Cuenta inversión', accountNumber],
      ...entries.map(({ at, text, amount }): [string, string] => [`${at.slice(0, 10)} · ${text}`, amount]),
    ],
  });
