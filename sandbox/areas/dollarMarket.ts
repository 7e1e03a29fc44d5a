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
import { addDays, momentOf, nextBusinessDay } from '../frame/calendar.ts';
import { priceOn } from '../frame/dollarPrice.ts';
import { toCents } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Investor, investmentAccount, operationOf } from './investmentAccount.ts';

/** Customers who may buy only so much a month, in pesos. */
const MONTHLY: Record<string, number> = { dolarbloqueado: 300_000 };
const LARGEST = 20_000_000;
const SMALLEST_USD = 10;

const EXCHANGES = 'api/v1/exchanges/dollar-mep';
const INVESTMENTS = 'api/v1/investments/dolar-mep';

type Order = { amount: number; debitAmount: number; rate: number; termType: MepTermType };
type MepTermType = 'SPOT' | 'TWENTY_FOUR_HOURS';

/** Dollars bought and sold through bonds. This market never closes: one can try it at any hour. */
export const dollarMarket = area({
  routes: {
    [`GET ${EXCHANGES}/settings`]: (call) => settingsOf(call),
    [`GET ${INVESTMENTS}/purchase-price`]: ({ bank }): MepPrice => {
      const price = priceOf(bank, 'SPOT');
      const before = priceOn(addDays(bank.clock.today(), -1));
      return {
        price,
        variationArs: round(price - before),
        variationPrice: round((price / before - 1) * 100),
      };
    },
    [`GET ${INVESTMENTS}/purchase24-price`]: ({ bank }): MepPrice => ({
      price: priceOf(bank, 'TWENTY_FOUR_HOURS'),
    }),
    [`GET ${INVESTMENTS}/sale-price`]: ({ bank }): MepPrice => ({ price: salePrice(bank) }),
    [`GET ${EXCHANGES}/historical-price`]: ({ bank, query }): MepHistoricalPrice[] =>
      Array.from({ length: Math.min(Number(query.limit) || 7, 60) }, (_, daysAgo) => {
        const quotationDate = addDays(bank.clock.today(), -daysAgo);
        return { quotationDate, price: priceOn(quotationDate) };
      }),

    [`POST ${INVESTMENTS}/buy-dollars`]: (call) => {
      const investor = investorOf(call);
      const { debitAmount = 0, rate, termType = 'SPOT' } = call.body<Order>();
      const price = priceOf(call.bank, termType);
      check(debitAmount, rate, price);
      const { userNseD1, availableArsAmount } = settingsOf(call);
      if (userNseD1 && debitAmount > availableArsAmount) throw new Refusal(422, 'EXCHANGE_RESTRICTED_AMOUNT');
      checkFunds(call, 'ARS', debitAmount);
      call.confirm();
      const dollars = round(debitAmount / price);
      enter(call, investor, 'ARS', -debitAmount, {
        instrument: 'AL30',
        flow: 'DEBIT',
        creditAmount: dollars,
      });
      park(call, investor, dollars, termType);
    },
    [`POST ${INVESTMENTS}/sell-dollars`]: (call) => {
      const investor = investorOf(call);
      const { amount = 0, rate } = call.body<Order>();
      const price = salePrice(call.bank);
      const pesos = round(amount * price);
      check(pesos, rate, price);
      checkFunds(call, 'USD', amount);
      call.confirm();
      const { ledger } = call.bank;
      const account = ledger.find({ owner: call.customer.username, currency: 'USD' });
      ledger.move({
        amount: toCents(amount),
        from: { account, kind: 'investment', description: 'Venta de dólar MEP' },
      });
      enter(call, investor, 'ARS', pesos, { instrument: 'AY24', flow: 'DEBIT', creditAmount: amount });
    },

    [`GET ${INVESTMENTS}/tenure`]: (call): MepTenure[] => {
      const { tenures, accountNumber } = investorOf(call);
      if (call.query.account !== accountNumber) throw new Refusal(404, 'ACCOUNT_NOT_EXISTS');
      return tenures.map(({ isOrdered, ...tenure }) => ({
        ...tenure,
        status: isOrdered ? 'LIQUIDATION' : isReady(tenure, call.bank) ? 'SELL_AVAILABLE' : 'PARKING',
      }));
    },
    [`POST ${EXCHANGES}/credit`]: (call) => {
      const investor = investorOf(call);
      const { quantityTitle, termType } = call.body<{ quantityTitle: number; termType: MepTermType }>();
      const tenure = investor.tenures.find(
        ({ quantityTitles, isOrdered }) => quantityTitles === quantityTitle && !isOrdered,
      );
      if (!tenure) throw new Refusal(422, 'UNEXPECTED_TITLES_AMOUNT');
      if (!isReady(tenure, call.bank)) throw new Refusal(422, 'TENURE_IS_IN_PARKING');
      call.bank.ledger.find({ owner: call.customer.username, currency: 'USD' });
      call.confirm();
      credit(call, investor, tenure, termType);
    },
    [`GET ${INVESTMENTS}/automatic`]: (call) => {
      const { automatic } = investorOf(call);
      if (automatic === undefined) throw new Refusal(404, 'NO_AA_INFORMATION');
      return automatic;
    },
    [`POST ${INVESTMENTS}/automatic`]: (call) => {
      investorOf(call).automatic = call.body<{ automatic: boolean }>().automatic === true;
    },
  },
});

type Desk = { bank: Bank; customer: Customer };
type Tenure = Investor['tenures'][number];

const round = (amount: number) => Math.round(amount * 100) / 100;

const priceOf = ({ clock }: Bank, term: MepTermType) =>
  round(priceOn(clock.today()) * (term === 'SPOT' ? 1 : 0.997));
const salePrice = ({ clock }: Bank) => round(priceOn(clock.today()) * 0.988);

function investorOf({ bank, customer }: Desk): Investor {
  const investor = investmentAccount.of(bank)(customer);
  if (!investor.accountNumber) throw new Refusal(409, 'DOLLAR_MEP_ACCOUNT_NOT_EXIST');
  return investor;
}

function settingsOf({ bank, customer }: Desk): MepSettings {
  const monthly = MONTHLY[customer.username];
  const month = bank.clock.today().slice(0, 7);
  const bought = investmentAccount
    .of(bank)(customer)
    .history.filter(
      (item) => operationOf(item) === 'Compra de dólar MEP' && item.operation.created.startsWith(month),
    )
    .reduce((sum, { amount }) => sum + amount, 0);
  const maximumArsAmount = monthly ?? LARGEST;
  return {
    minimumUsdAmount: SMALLEST_USD,
    maximumArsAmount,
    maxParkingDays: 1,
    userNseD1: monthly !== undefined,
    availableArsAmount: monthly === undefined ? LARGEST : Math.max(0, monthly - bought),
  };
}

function check(pesos: number, rate: number | undefined, price: number) {
  if (Math.abs(Number(rate) - price) > 0.01) throw new Refusal(422, 'UNEXPECTED_RATE_VARIATION');
  // The dollars of the smallest purchase are rounded: allow for it.
  if (!(pesos >= SMALLEST_USD * price - price / 100) || pesos > LARGEST)
    throw new Refusal(422, 'INVALID_AMOUNT');
}

function checkFunds({ bank, customer }: Desk, currency: 'ARS' | 'USD', amount: number) {
  const { balance } = bank.ledger.find({ owner: customer.username, currency });
  if (balance < toCents(amount)) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
}

/** Moves the money and writes the operation down. A negative amount leaves the account. */
function enter(
  { bank, customer }: Desk,
  { history }: Investor,
  currency: 'ARS' | 'USD',
  amount: number,
  operation: Pick<MepHistoryItem, 'instrument' | 'flow' | 'creditAmount'>,
) {
  const account = bank.ledger.find({ owner: customer.username, currency });
  const item = { ...operation, amount: Math.abs(amount) } as MepHistoryItem;
  const leg = { account, kind: 'investment', description: operationOf(item) } as const;
  const { transactionNum } = bank.ledger.move({
    amount: toCents(Math.abs(amount)),
    ...(amount < 0 ? { from: leg } : { to: leg }),
  });
  history.unshift({
    ...item,
    id: Number(transactionNum),
    ticketId: transactionNum,
    operation: { created: account.movements.at(-1)?.at ?? '', subAccount: { accountNumber: account.number } },
  });
}

const isReady = ({ creditAvailableDate }: Pick<Tenure, 'creditAvailableDate'>, { clock }: Bank) =>
  clock.today() >= creditAvailableDate;

/** The rules want bought dollars to wait: a business day, and one more when the purchase itself takes one. */
function park(desk: Desk, investor: Investor, dollars: number, term: MepTermType) {
  const { clock } = desk.bank;
  const createDate = clock.today();
  const settled = term === 'SPOT' ? createDate : nextBusinessDay(createDate);
  const tenure: Tenure = {
    createDate,
    creditAvailableDate: nextBusinessDay(settled),
    creditAmount: dollars,
    creditAmount24: round(dollars * 1.002),
    quantityDays: term === 'SPOT' ? 1 : 2,
    quantityTitles: Math.round(dollars * 1.5),
    flow: 'DEBIT',
  };
  investor.tenures.unshift(tenure);
  clock.at(momentOf(tenure.creditAvailableDate, 10), () => {
    if (investor.automatic && !tenure.isOrdered) credit(desk, investor, tenure, 'SPOT');
  });
}

/** Orders the dollars into the account: in a minute, or on the next business day for a better price. */
function credit(desk: Desk, investor: Investor, tenure: Tenure, term: MepTermType | undefined) {
  const { clock } = desk.bank;
  const isSpot = term !== 'TWENTY_FOUR_HOURS';
  const amount = isSpot ? tenure.creditAmount : tenure.creditAmount24;
  tenure.isOrdered = true;
  const arrival = isSpot
    ? new Date(clock.now().getTime() + 60_000)
    : momentOf(nextBusinessDay(clock.today()), 10);
  clock.at(arrival, () => {
    enter(desk, investor, 'USD', amount, { instrument: 'AL30D', flow: 'CREDIT', creditAmount: amount });
    investor.tenures.splice(investor.tenures.indexOf(tenure), 1);
  });
}
