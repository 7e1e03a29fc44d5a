import type {
  MepHistoricalPrice,
  MepHistoryItem,
  MepPrice,
  MepSettings,
  MepTenure,
} from '../../src/services/DollarMepService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, dayOf, momentOf, nextBusinessDay, timeOf } from '../frame/calendar.ts';
import { priceOn } from '../frame/dollarPrice.ts';
import { checkReceiver, type Move } from '../frame/Ledger.ts';
import { toCents } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';
import { PURCHASE } from '../investments/firstInvestors.ts';
import type { Investor, Tenure } from '../investments/Investor.ts';
import { type MepTermType, purchasePrice, round, salePrice, wasOffered } from '../investments/prices.ts';
import { checkRight } from '../investments/rightToInvest.ts';
import { investmentAccount, operationOf } from './investmentAccount.ts';

/** Customers with a monthly limit for purchases, in pesos. */
const MONTHLY = table<number>({ contope: 300_000 });
const CLOSED = 'marketClosed';
const LARGEST = 20_000_000;
const SMALLEST_USD = 10;
/** The hour of the automatic credit: half past eleven. */
const ACCREDITS = 11.5;

const EXCHANGES = 'api/v1/exchanges/dollar-mep';
const INVESTMENTS = 'api/v1/investments/dolar-mep';

type Order = { amount: number; debitAmount: number; rate: number; termType: MepTermType };
type Credit = { creditAmount: number; quantityTitle: number; termType: MepTermType };

/** Purchases and sales of dollars through bonds. Open at any hour, unless its switch closes the market. */
export const dollarMarket = area({
  guide: () => ({
    title: 'Dólar MEP',
    text: 'El precio cambia cada dos minutos. Una compra de hoy se puede acreditar el próximo día hábil: adelantá el reloj para verlo.',
    switches: [{ name: CLOSED, label: 'El mercado de dólar MEP está cerrado' }],
  }),
  start: (bank) =>
    bank.forEveryCustomer((customer) => {
      const investor = investmentAccount.of(bank)(customer);
      for (const tenure of investor.tenures) follow({ bank, customer }, investor, tenure);
    }),
  routes: {
    [`GET ${EXCHANGES}/settings`]: (call) => settingsOf(call),
    [`GET ${INVESTMENTS}/purchase-price`]: ({ bank }): MepPrice => {
      const price = purchasePrice(bank.clock, 'SPOT');
      const before = priceOn(addDays(bank.clock.today(), -1));
      return {
        price,
        variationArs: round(price - before),
        variationPrice: round((price / before - 1) * 100),
      };
    },
    [`GET ${INVESTMENTS}/purchase24-price`]: ({ bank }): MepPrice => ({
      price: purchasePrice(bank.clock, 'TWENTY_FOUR_HOURS'),
    }),
    [`GET ${INVESTMENTS}/sale-price`]: ({ bank }): MepPrice => ({ price: salePrice(bank.clock) }),
    [`GET ${EXCHANGES}/historical-price`]: ({ bank, query }): MepHistoricalPrice[] =>
      Array.from({ length: Math.min(Number(query.limit) || 7, 60) }, (_, daysAgo) => {
        const quotationDate = addDays(bank.clock.today(), -daysAgo);
        return { quotationDate, price: priceOn(quotationDate) };
      }),

    [`POST ${INVESTMENTS}/buy-dollars`]: (call) => {
      const investor = traderOf(call);
      const { debitAmount = 0, rate = 0, termType = 'SPOT' } = call.body<Order>();
      const { clock } = call.bank;
      check(debitAmount, rate, (stepsAgo) => purchasePrice(clock, termType, stepsAgo));
      checkReceiver(call.bank.ledger.find({ owner: call.customer.username, currency: 'USD' }));
      const { userNseD1, availableArsAmount } = settingsOf(call);
      if (userNseD1 && debitAmount > availableArsAmount) throw new Refusal(422, 'EXCHANGE_RESTRICTED_AMOUNT');
      checkFunds(call, 'ARS', debitAmount);
      call.confirm();
      const dollars = round(debitAmount / rate);
      enter(call, investor, 'ARS', -debitAmount, {
        instrument: 'AL30',
        flow: 'DEBIT',
        creditAmount: dollars,
      });
      park(call, investor, dollars, termType);
    },
    [`POST ${INVESTMENTS}/sell-dollars`]: (call) => {
      const investor = traderOf(call);
      const { amount = 0, rate = 0 } = call.body<Order>();
      const { clock } = call.bank;
      const pesos = round(amount * rate);
      check(pesos, rate, (stepsAgo) => salePrice(clock, stepsAgo));
      checkFunds(call, 'USD', amount);
      call.confirm();
      const account = call.bank.ledger.find({ owner: call.customer.username, currency: 'USD' });
      const sale = { instrument: 'AY24', flow: 'DEBIT', creditAmount: amount } as const;
      enter(call, investor, 'ARS', pesos, sale, {
        amount: toCents(amount),
        from: { account, kind: 'investment', description: 'Venta de dólar MEP' },
      });
    },

    [`GET ${INVESTMENTS}/tenure`]: (call): MepTenure[] => {
      const { tenures, accountNumber } = investorOf(call);
      if (call.query.account !== accountNumber) throw new Refusal(404, 'ACCOUNT_NOT_EXISTS');
      return tenures.map((tenure) => {
        const { isOrdered: _isOrdered, readyAt: _readyAt, ...known } = tenure;
        return { ...known, status: statusOf(tenure, call.bank) };
      });
    },
    [`POST ${EXCHANGES}/credit`]: (call) => {
      const investor = investorOf(call);
      const { creditAmount, quantityTitle, termType } = call.body<Credit>();
      checkRight(call.bank, call.customer, 'accredit');
      // The app identifies a purchase by its amounts only. Of equal purchases, the oldest is credited.
      const equals = investor.tenures.filter(
        (each) =>
          each.quantityTitles === quantityTitle &&
          amountOn(each, termType) === creditAmount &&
          !each.isOrdered,
      );
      if (equals.length === 0) throw new Refusal(422, 'UNEXPECTED_TITLES_AMOUNT');
      const tenure = equals.findLast((each) => statusOf(each, call.bank) === 'SELL_AVAILABLE');
      if (!tenure) throw new Refusal(422, 'TENURE_IS_IN_PARKING');
      checkReceiver(call.bank.ledger.find({ owner: call.customer.username, currency: 'USD' }));
      call.confirm();
      credit(call, investor, tenure, termType);
    },
    [`GET ${INVESTMENTS}/automatic`]: (call) => {
      const { automatic } = investorOf(call);
      if (automatic === undefined) throw new Refusal(404, 'NO_AA_INFORMATION');
      return automatic;
    },
    [`POST ${INVESTMENTS}/automatic`]: (call) => {
      const investor = investorOf(call);
      investor.automatic = call.body<{ automatic: boolean }>().automatic === true;
      accreditSoon(call, investor);
    },
  },
});

type Desk = { bank: Bank; customer: Customer };
function investorOf({ bank, customer }: Desk): Investor {
  const investor = investmentAccount.of(bank)(customer);
  if (!investor.accountNumber) throw new Refusal(409, 'DOLLAR_MEP_ACCOUNT_NOT_EXIST');
  return investor;
}

/** Returns the customer's investment account. Refuses customers who may not trade now. */
function traderOf(desk: Desk): Investor {
  const investor = investorOf(desk);
  checkRight(desk.bank, desk.customer, 'trade');
  if (desk.bank.isOn(CLOSED)) throw new Refusal(422, 'MARKET_UNAVAILABLE', 'El mercado está cerrado');
  return investor;
}

function settingsOf({ bank, customer }: Desk): MepSettings {
  const monthly = MONTHLY[customer.username];
  const month = bank.clock.today().slice(0, 7);
  const bought = investmentAccount
    .of(bank)(customer)
    .history.filter((item) => operationOf(item) === PURCHASE && item.operation.created.startsWith(month))
    .reduce((sum, { amount }) => sum + amount, 0);
  const maximumArsAmount = monthly ?? LARGEST;
  return {
    minimumUsdAmount: SMALLEST_USD,
    maximumArsAmount,
    maxParkingDays: 1,
    userNseD1: monthly !== undefined,
    availableArsAmount: monthly === undefined ? LARGEST : round(Math.max(0, monthly - bought)),
  };
}

function check(pesos: number, rate: number, priceAt: (stepsAgo: number) => number) {
  if (!wasOffered(rate, priceAt)) throw new Refusal(422, 'UNEXPECTED_RATE_VARIATION');
  // Allows one cent of a dollar less than the minimum, since the app rounds the dollars.
  if (!(pesos >= SMALLEST_USD * rate - rate / 100) || pesos > LARGEST)
    throw new Refusal(422, 'INVALID_AMOUNT');
}

function checkFunds({ bank, customer }: Desk, currency: 'ARS' | 'USD', amount: number) {
  const { balance } = bank.ledger.find({ owner: customer.username, currency });
  if (balance < toCents(amount)) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
}

/** Moves money, together with `others`, and adds the operation to the history. A negative amount leaves the account. */
function enter(
  { bank, customer }: Desk,
  { history }: Investor,
  currency: 'ARS' | 'USD',
  amount: number,
  operation: Pick<MepHistoryItem, 'instrument' | 'flow' | 'creditAmount'>,
  ...others: Move[]
) {
  const account = bank.ledger.find({ owner: customer.username, currency });
  const item = { ...operation, amount: Math.abs(amount) } as MepHistoryItem;
  const leg = { account, kind: 'investment', description: operationOf(item) } as const;
  const { transactionNum, at } = bank.ledger.move(
    { amount: toCents(Math.abs(amount)), ...(amount < 0 ? { from: leg } : { to: leg }) },
    ...others,
  );
  history.unshift({
    ...item,
    id: Number(transactionNum),
    ticketId: transactionNum,
    operation: { created: timeOf(at), subAccount: { accountNumber: account.number } },
  });
}

function statusOf({ isOrdered, creditAvailableDate, readyAt }: Tenure, { clock }: Bank): MepTenure['status'] {
  if (isOrdered) return 'LIQUIDATION';
  if (clock.today() < creditAvailableDate) return 'PARKING';
  return clock.now() < readyAt ? 'PENDING' : 'SELL_AVAILABLE';
}

/** Holds bought dollars back, as regulations require: one business day, or two if the purchase itself takes a day. */
function park(desk: Desk, investor: Investor, dollars: number, term: MepTermType) {
  const { clock } = desk.bank;
  const createDate = clock.today();
  const settled = term === 'SPOT' ? createDate : nextBusinessDay(createDate);
  const creditAvailableDate = nextBusinessDay(settled);
  const tenure: Tenure = {
    createDate,
    creditAvailableDate,
    readyAt: momentOf(creditAvailableDate, 10),
    creditAmount: dollars,
    creditAmount24: round(dollars * 1.002),
    quantityDays: term === 'SPOT' ? 1 : 2,
    quantityTitles: Math.round(dollars * 1.5),
    flow: 'DEBIT',
  };
  investor.tenures.unshift(tenure);
  follow(desk, investor, tenure);
}

/** At `readyAt`, credits dollars to the account if that was ordered. Otherwise, plans their automatic credit. */
function follow(desk: Desk, investor: Investor, tenure: Tenure) {
  desk.bank.clock.at(tenure.readyAt, () => {
    if (!tenure.isOrdered) return accreditSoon(desk, investor);
    const { creditAmount } = tenure;
    enter(desk, investor, 'USD', creditAmount, { instrument: 'AL30D', flow: 'CREDIT', creditAmount });
    investor.tenures.splice(investor.tenures.indexOf(tenure), 1);
  });
}

/** Plans the next automatic credit, for all dollars that are ready by then. */
function accreditSoon(desk: Desk, investor: Investor) {
  const { clock } = desk.bank;
  const after = (day: string) => momentOf(nextBusinessDay(day), ACCREDITS);
  const first = after(addDays(clock.today(), -1));
  clock.at(first > clock.now() ? first : after(clock.today()), () => {
    if (!investor.automatic) return;
    for (const tenure of investor.tenures)
      if (statusOf(tenure, desk.bank) === 'SELL_AVAILABLE') credit(desk, investor, tenure, 'SPOT');
  });
}

const amountOn = (tenure: Tenure, term: MepTermType | undefined) =>
  term === 'TWENTY_FOUR_HOURS' ? tenure.creditAmount24 : tenure.creditAmount;

/** Orders the credit of dollars to the account: in a minute, or on the next business day at a better price. */
function credit(desk: Desk, investor: Investor, tenure: Tenure, term: MepTermType | undefined) {
  const { clock } = desk.bank;
  tenure.isOrdered = true;
  tenure.creditAmount = amountOn(tenure, term);
  tenure.readyAt =
    term === 'TWENTY_FOUR_HOURS'
      ? momentOf(nextBusinessDay(clock.today()), 10)
      : new Date(clock.now().getTime() + 60_000);
  tenure.creditAvailableDate = dayOf(tenure.readyAt);
  follow(desk, investor, tenure);
}
