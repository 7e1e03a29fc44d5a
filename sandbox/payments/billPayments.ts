import type { PaymentHistoryItem } from '../../src/services/PaymentService.types.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths, momentOf, timeOf } from '../frame/calendar.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Company, companies } from './catalogue.ts';
import { type ClientNumber, clientNumbers } from './clientNumbers.ts';

export type Bill = {
  id: string;
  company: Company;
  clientId: string;
  /** In cents. */
  amount: number;
  due: string;
};

export type SavedService = { company: Company; clientId: string };

type BillsFile = {
  services: SavedService[];
  /** The newest first. */
  paid: PaymentHistoryItem[];
};

/** All unpaid bills, and the services and payments of each customer. */
export type BillPayments = { unpaid: Bill[]; of: PerCustomer<BillsFile> };

const named = (name: string): Company => {
  const found = companies.find((company) => company.name === name);
  if (!found) throw new Error(`No company ${name}`);
  return found;
};

export const numberOf = (company: Company, clientId: unknown): ClientNumber | undefined =>
  clientNumbers.find((known) => known.company === company.name && known.clientId === clientId);

export function openBills(bank: Bank): BillPayments {
  const { clock } = bank;
  const unpaid: Bill[] = [];
  /** Adds a bill and, on its due date, the next one, with a higher amount. Thus customers always have bills to pay. */
  const send = (first: Omit<Bill, 'id'>, number: number, every: number, months = 0) => {
    const due = addMonths(first.due, months);
    const amount = Math.round(first.amount * 1.025 ** months);
    unpaid.push({ ...first, amount, due, id: `${first.clientId}-${number + months}` });
    clock.at(momentOf(due), () => send(first, number, every, months + every));
  };
  for (const { company, clientId, bills = [] } of clientNumbers)
    bills.forEach(([amount, inDays], index) => {
      const due = addDays(clock.today(), inDays);
      send({ company: named(company), clientId, amount: toCents(amount), due }, index + 1, bills.length);
    });
  return { unpaid, of: perCustomer(openFile)(bank) };
}

/** The companies of bills in the past, by the description of the movement that paid them. */
const HABITS: Record<string, string> = {
  'Factura de luz': 'Eléctrica Jacarandá',
  'Factura de gas': 'Gas Los Teros',
  'Factura de internet': 'Fibra Calandria',
};

function openFile({ username }: Customer, bank: Bank): BillsFile {
  const saved = clientNumbers.filter(({ savedBy }) => savedBy === username);
  const account = bank.ledger.of(username).find(({ currency }) => currency === 'ARS');
  const paid = (account?.movements ?? []).flatMap(({ description, amount, at, transactionNum }) => {
    const company = HABITS[description];
    if (!account || !company) return [];
    const { clientId = '' } = saved.find((known) => known.company === company) ?? {};
    return recordOf(account, named(company), clientId, -amount, at, transactionNum);
  });
  return {
    services: saved.map(({ company, clientId }) => ({ company: named(company), clientId })),
    paid: paid.reverse(),
  };
}

const recordOf = (
  account: Account,
  { id, name }: Company,
  clientId: string,
  amount: number,
  paymentDate: string,
  transactionNumber: string,
): PaymentHistoryItem => ({
  amount: fromCents(amount),
  currency: account.currency,
  paymentDate,
  controlNumber: transactionNumber.padStart(10, '0'),
  module: 'CA',
  providerAccountNumber: account.number,
  transactionNumber,
  paymentService: { clientId, organizationCode: id, organizationDescription: name },
});

type Order = {
  company: Company;
  clientId: string;
  /** In cents. */
  amount: number;
  /** The bill to pay; `undefined` for a payment of any amount. */
  billId: string | undefined;
  /** The number of the account that pays. */
  accountNumber: unknown;
  /** The error codes that the app expects for each problem. */
  refusals: { funds: string; limit: string; repeated: string };
};

/** Pays a bill, or an amount without one, and adds it to the customer's history. If it is refused, nothing changes. */
export function payBill(call: Call, { unpaid, of }: BillPayments, order: Order): PaymentHistoryItem {
  const { bank, customer } = call;
  const { company, clientId, amount, billId, refusals } = order;
  const account = bank.ledger.find({
    owner: customer.username,
    currency: 'ARS',
    number: String(order.accountNumber),
  });
  const bill = unpaid.find(({ id }) => id === billId);
  const { paid } = of(customer);
  const isRepeated = paid.some(
    (known) =>
      known.paymentDate.startsWith(bank.clock.today()) &&
      known.paymentService.organizationCode === company.id &&
      known.paymentService.clientId === clientId &&
      toCents(known.amount) === amount,
  );
  if (billId ? !bill : isRepeated) throw new Refusal(409, refusals.repeated);
  if (!(amount > 0) || (bill && bill.amount !== amount)) throw new Refusal(422, 'INVALID_AMOUNT');
  if (account.balance < amount) throw new Refusal(422, refusals.funds);
  if (bank.limits.of(account, 'PMC').left < amount) throw new Refusal(422, refusals.limit);
  call.confirm();

  const { transactionNum, at } = bank.ledger.move({
    amount,
    from: { account, kind: 'payment', description: company.name, reference: 'Pago de servicios' },
  });
  bank.limits.use(account, 'PMC', amount);
  if (bill) unpaid.splice(unpaid.indexOf(bill), 1);
  const record = recordOf(account, company, clientId, amount, timeOf(at), transactionNum);
  paid.unshift(record);
  return record;
}
