import type {
  FciFund,
  FciHistoricalPoint,
  FciOperation,
  FciOperationsAnswer,
  FciOperationsQuery,
  FciOrderRequest,
  FciTenure,
  FciTenureItem,
} from '../../src/services/FciService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths, momentOf, nextBusinessDay, timeOf, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { fromCents, toCents, written } from '../frame/money.ts';
import { pageAt } from '../frame/pageOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { catalogue, fundOf, performance, priceOn } from '../funds/catalogue.ts';
import {
  freeShares,
  holdingOn,
  interestOn,
  type Order,
  type Portfolio,
  valueOn,
} from '../funds/Portfolio.ts';
import { ORDER_TEXTS, pastOrders } from '../funds/pastOrders.ts';
import { checkRight } from '../investments/rightToInvest.ts';
import { investmentAccount } from './investmentAccount.ts';

const BASE = 'api/v1/fci';
const CLOSED = 'fundsClosed';
const PRICELESS = 'fundsWithoutPrice';
const BLOCKED = 'fundsAccountsBlocked';
const SETTLES_MS = 10 * 60_000;
/** The largest share of a fund that one customer may hold. */
const LARGEST_PART = 0.3;
/** The share of a holding that can be sold while its fund is closed. */
const PART_WHILE_CLOSED = 0.8;

/** Investment funds. Open at any hour, unless their switch closes them. */
export const funds = area<PerCustomer<Portfolio>>({
  guide: () => ({
    title: 'Fondos de inversión',
    text: 'Entrá con "cliente" para ver dos años de inversiones, con "inversora" para empezar. Una orden tarda diez minutos en liquidarse: adelantá el reloj para verla terminada.',
    switches: [
      { name: CLOSED, label: 'Los fondos están fuera de horario' },
      { name: PRICELESS, label: 'Los fondos no tienen precio' },
      { name: BLOCKED, label: 'Las cuentas de fondos están bloqueadas' },
    ],
  }),
  start: perCustomer((customer, bank) => ({ orders: pastOrders(customer, bank) })),

  routes: {
    [`GET ${BASE}/funds`]: ({ bank }): FciFund[] => {
      const today = bank.clock.today();
      return catalogue.map((fund) => ({
        id: fund.id,
        species: fund.species,
        name: fund.name,
        fundRisk: fund.fundRisk,
        currency: fund.currency,
        minAmount: fund.minAmount,
        timeFrom: '10.30',
        timeTo: '16.15',
        fundStatus: bank.isOn(CLOSED) ? 'CLOSED' : 'OPEN',
        fundDetail: {
          sharePrice: bank.isOn(PRICELESS) ? 0 : priceOn(fund, today),
          volume: volumeOf(fund, today),
          composition: fund.composition,
          yearPerformant: performance(fund, today, 365),
          monthPerformant: performance(fund, today, 30),
        },
      }));
    },

    [`GET ${BASE}/tenure`]: ({ bank, customer }, of): FciTenure => {
      const { accountNumber } = investmentAccount.of(bank)(customer);
      return {
        ...(accountNumber && { account: { accountNumber, operationType: 'FCI', subOperation: '1' } }),
        accountStatus: bank.isOn(BLOCKED) ? 'INACTIVE' : 'ACTIVE',
        tenure: tenureOf(of(customer), bank.clock.today()),
      };
    },

    [`POST ${BASE}/subscription`]: (call, of) => {
      const { bank, customer } = call;
      const { fund, amount } = orderOf(call);
      const portfolio = of(customer);
      const today = bank.clock.today();
      checkRight(bank, customer, 'subscribe');
      if (bank.isOn(CLOSED)) throw new Refusal(422, 'MARKET_UNAVAILABLE', 'El fondo está cerrado');
      const held = freeShares(portfolio, fund.species).worthOn(today);
      if (amount < toCents(fund.minAmount) || amount + held > toCents(volumeOf(fund, today) * LARGEST_PART))
        throw new Refusal(422, 'INVALID_AMOUNT');
      const account = bank.ledger.find({ owner: customer.username, currency: fund.currency });
      if (account.balance < amount) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
      call.confirm();

      const from = { account, kind: 'investment', ...textsOf('SUBSCRIPTION', fund.name) } as const;
      const { transactionNum: id, at } = bank.ledger.move({ amount, from });
      const order: Order = {
        id,
        species: fund.species,
        type: 'SUBSCRIPTION',
        amount,
        account: account.number,
        created: timeOf(at),
        shares: 0,
        price: priceOn(fund, today),
      };
      portfolio.orders.unshift(order);
      bank.clock.after(SETTLES_MS, () => {
        order.settled = bank.clock.today();
        order.price = priceOn(fund, order.settled);
        order.shares = amount / 100 / order.price;
      });
    },

    [`POST ${BASE}/rescue`]: (call, of) => {
      const { bank, customer } = call;
      const { fund, amount } = orderOf(call);
      const portfolio = of(customer);
      const today = bank.clock.today();
      const free = freeShares(portfolio, fund.species);
      const whole = free.worthOn(today);
      const isClosed = bank.isOn(CLOSED);
      const most = isClosed ? Math.floor(whole * PART_WHILE_CLOSED + 1e-6) : whole;
      if (amount > most) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
      const account = bank.ledger.find({ owner: customer.username, currency: fund.currency });
      call.confirm();

      const to = { account, kind: 'investment', ...textsOf('RESCUE', fund.name) } as const;
      const { transactionNum: id, at } = bank.ledger.move({ amount, to });
      const price = priceOn(fund, today);
      const order: Order = {
        id,
        species: fund.species,
        type: 'RESCUE',
        amount,
        account: account.number,
        created: timeOf(at),
        price,
        shares: -(amount === whole ? free.shares : amount / 100 / price),
      };
      portfolio.orders.unshift(order);
      const end = isClosed ? momentOf(nextBusinessDay(today), 11) : new Date(at.getTime() + SETTLES_MS);
      bank.clock.at(end, () => {
        order.settled = bank.clock.today();
      });
    },

    // Accepting a fund's terms changes nothing here. Only an unknown fund is refused.
    [`POST ${BASE}/tyc`]: ({ query }) => void fundOf({ species: query.fciSpecie ?? '' }),

    [`POST ${BASE}/operations`]: (call, of): FciOperationsAnswer => {
      const { page = 1, pageSize = 15, operation } = call.body<FciOperationsQuery>();
      const found = of(call.customer)
        .orders.map(listed)
        .filter((each) => !operation || each.operation.status === operation.status);
      return pageAt(found, page, pageSize);
    },
    [`GET ${BASE}/ticket`]: async ({ customer, query }, of) => {
      const order = of(customer).orders.find(
        ({ id, account }) => id === query.idOperation && account === query.account,
      );
      if (!order?.settled) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      return { template: await ticketOf(order, customer) };
    },

    [`GET ${BASE}/historical-tenure`]: ({ bank, customer, query }, of): FciHistoricalPoint[] => {
      if (query.documentNumber !== customer.cuil) throw new Refusal(403, 'FORBIDDEN');
      const { species } = fundOf({ id: query.fundId ?? '' });
      return daysUntil(bank.clock.today(), query.unitTime, Math.min(Number(query.limit) || 5, 60)).map(
        (date) => ({
          date,
          tenure: fromCents(valueOn(of(customer), species, date)),
        }),
      );
    },
    [`GET ${BASE}/acumulated-interest`]: ({ bank, customer, query }, of) => {
      const { species } = fundOf({ species: query.fciSpecie ?? '' });
      return { totalInterest: fromCents(interestOn(of(customer), species, bank.clock.today())) };
    },
  },
});

const volumeOf = (fund: (typeof catalogue)[number], day: string) =>
  Math.round(fund.shares * priceOn(fund, day));

const textsOf = (type: keyof typeof ORDER_TEXTS, reference: string) => ({
  description: ORDER_TEXTS[type],
  reference,
});

/** Checks what subscriptions and sales have in common. Returns the fund, and the amount in cents. */
function orderOf(call: Call) {
  const { bank, customer } = call;
  const { account, amount, cuil, fciSpecie = '', shareCount = 0 } = call.body<FciOrderRequest>();
  const fund = fundOf({ species: fciSpecie });
  const { accountNumber } = investmentAccount.of(bank)(customer);
  if (!accountNumber || account?.accountNumber !== accountNumber)
    throw new Refusal(404, 'ACCOUNT_NOT_EXISTS');
  if (bank.isOn(BLOCKED)) throw new Refusal(403, 'ACCOUNT_BLOCKED');
  if (cuil !== customer.documentNumber) throw new Refusal(403, 'FORBIDDEN');
  const cents = toCents(amount);
  if (!(cents > 0) || !(shareCount > 0)) throw new Refusal(422, 'INVALID_AMOUNT');
  return { fund, amount: cents };
}

/** Returns the customer's holdings, followed by the orders that aren't settled yet. */
function tenureOf(portfolio: Portfolio, today: string): FciTenureItem[] {
  const settled = catalogue.flatMap(({ species: specie, name: fciName }): FciTenureItem[] => {
    const { value, gainedToday } = holdingOn(portfolio, specie, today);
    if (value === 0) return [];
    const amounts = { totalAmount: fromCents(value), performanceAmount: fromCents(gainedToday) };
    return [{ specie, fciName, status: 'OK', ...amounts }];
  });
  const running = portfolio.orders
    .filter((order) => !order.settled)
    .map(
      ({ species, type, amount }): FciTenureItem => ({
        specie: species,
        fciName: fundOf({ species }).name,
        status: 'PENDING',
        investmentAmount: fromCents(type === 'RESCUE' ? -amount : amount),
      }),
    );
  return [...settled, ...running];
}

const listed = (order: Order): FciOperation => ({
  id: order.id,
  operation: { created: order.created, account: order.account, status: order.settled ? 'OK' : 'PENDING' },
  fciSpecie: order.species,
  type: order.type,
  currency: fundOf({ species: order.species }).currency,
  count: Math.abs(order.shares),
  amount: fromCents(order.amount),
  price: order.price,
  operationNumber: order.id,
  transactionNumber: order.id,
});

/** Returns the last `count` days, or ends of months, up to today. */
function daysUntil(today: string, unit: string | undefined, count: number): string[] {
  const ends = Array.from({ length: count }, (_, ago) => {
    if (unit !== 'MONTH') return addDays(today, -ago);
    return ago === 0 ? today : addDays(`${addMonths(today, 1 - ago).slice(0, 7)}-01`, -1);
  });
  return ends.reverse();
}

const ticketOf = ({ species, type, amount, shares, price, ...order }: Order, customer: Customer) => {
  const { name, currency } = fundOf({ species });
  return documentOf({
    title: ORDER_TEXTS[type],
    rows: [
      ['Fondo', name],
      ['Importe', written(amount, currency)],
      ['Cuotapartes', Math.abs(shares).toFixed(6).replace('.', ',')],
      ['Valor de la cuotaparte', price.toFixed(5).replace('.', ',')],
      ['Fecha', writtenDate(order.created)],
      ['Cuenta', order.account],
      ['Número de operación', order.id],
      ['Titular', `${customer.firstName} ${customer.lastName}`],
      ['CUIL', customer.cuil],
    ],
  });
};
