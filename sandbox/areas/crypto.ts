/*
 * Sells and buys cryptocurrencies against a customer's peso account in two steps. `prepare` checks
 * the limits and stores an order with a fixed rate under a new id; `confirm` carries it out while
 * the rate is valid, moving pesos in the ledger and coins in the wallet. Prices aren't stored:
 * `priceAt` computes them from the bank's clock, so rates, charts and orders agree. The wallet's
 * `operations` feed the movements, the receipts and the limits that `prepare` checks next time.
 * Pesos are kept as decimal numbers here and become cents only for the ledger and for writing them
 * out.
 */
import { randomUUID } from 'node:crypto';

import type { EnumPeriod } from '../../src/constants/EnumCrypto.ts';
import type {
  CryptoBalance,
  CryptoConfirmation,
  CryptoGuide,
  CryptoMovement,
  CryptoPricePoint,
  CryptoPurchaseOrder,
  CryptoPurchaseRequest,
  CryptoQuote,
  CryptoRate,
  CryptoReceiptItem,
  CryptoSaleOrder,
  CryptoSaleRequest,
} from '../../src/services/CryptoService.types.ts';
import type { CryptoLimit, CryptoLimits } from '../../src/store/crypto.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { timeOf, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { amountOf, toCents, written } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

type Coin = CryptoRate['symbol'];

/** `price` is the average in pesos, `swing` the scale of its changes, `held` the initial amount of "cliente". */
const COINS: Record<Coin, { name: string; price: number; swing: number; held: number }> = {
  BTC: { name: 'Bitcoin', price: 142_500_000, swing: 0.03, held: 0.00154321 },
  ETH: { name: 'Ethereum', price: 5_140_000, swing: 0.04, held: 0 },
  LTC: { name: 'Litecoin', price: 168_000, swing: 0.05, held: 0 },
  USDC: { name: 'USD Coin', price: 1_492, swing: 0.004, held: 125.5 },
};
/**
 * The order of the keys in `COINS` is the order in which rates and balances are listed.
 */
const SYMBOLS = Object.keys(COINS) as Coin[];
/**
 * These usernames see the feature as disabled, and `prepare` refuses their orders as well.
 */
const NOT_ENABLED = ['sindolares', 'sinvalidar'];

const QUOTE_MS = 30_000;
/** The minimum in pesos. It is lower for sales, so that everybody can sell what they have bought. */
const SMALLEST = { BUY: 1_000, SELL: 500 };
/** How far a sale may miss a limit: the price moves while the customer types an amount in pesos. */
const LEEWAY = 0.02;
/** The limit for purchases and, separately, for sales. The app shows it to customers, too. */
const DAILY_ORDERS = 10;
/**
 * `since` returns the beginning of a date, which operations in the period share: the whole day,
 * year and month, or just the year. The periods are calendar ones, so a monthly limit is full
 * again on the first. Keep them from shortest to longest, as a tie in `limitsOf` goes to the
 * earlier one.
 */
const PESOS: Record<EnumPeriod, { most: number; since: (today: string) => string }> = {
  DAILY: { most: 500_000, since: (today) => today },
  MONTHLY: { most: 800_000, since: (today) => today.slice(0, 7) },
  YEARLY: { most: 1_000_000, since: (today) => today.slice(0, 4) },
};

const HOUR = 3_600_000;
/** The number of steps in each chart, and their length in milliseconds. */
const CHARTS = table<[steps: number, every: number]>({
  DAILY: [24, HOUR],
  WEEKLY: [28, 6 * HOUR],
  MONTHLY: [30, 24 * HOUR],
  SEMESTLY: [26, 7 * 24 * HOUR],
  YEARLY: [52, 7 * 24 * HOUR],
});

/**
 * An order holds both amounts and the rate as quoted, so carrying it out needs no new calculation.
 */
type Order = {
  kind: 'BUY' | 'SELL';
  symbol: Coin;
  coins: number;
  pesos: number;
  rate: number;
  expires: number;
  /** The answer to the order, once it was carried out. */
  answer?: CryptoConfirmation;
};
/**
 * `at` begins with the date, which `limitsOf` and the movements rely on when they compare or cut
 * it.
 */
type Operation = Omit<Order, 'expires' | 'answer'> & { id: string; at: string };
type Wallet = {
  hasSigned: boolean;
  coins: Record<Coin, number>;
  orders: Map<string, Order>;
  /** The newest first. */
  operations: Operation[];
};

const BASE = 'api/v1/crypto';

/** Purchases and sales of cryptocurrencies for pesos, at any time. */
export const crypto = area<PerCustomer<Wallet>>({
  start: perCustomer(({ username }) => ({
    hasSigned: username === 'cliente',
    coins: Object.fromEntries(
      SYMBOLS.map((symbol) => [symbol, username === 'cliente' ? COINS[symbol].held : 0]),
    ) as Wallet['coins'],
    orders: new Map(),
    operations: [],
  })),
  routes: {
    [`GET ${BASE}/is-enabled-to-operate`]: ({ customer }) => !NOT_ENABLED.includes(customer.username),
    [`GET ${BASE}/user/has-signed-terms`]: ({ customer }, of) => of(customer).hasSigned,
    [`POST ${BASE}/user/sign-terms`]: ({ customer }, of) => {
      of(customer).hasSigned = true;
    },

    [`GET ${BASE}/rates`]: ({ bank }): CryptoRate[] =>
      SYMBOLS.map((symbol) => rateOf(symbol, bank.clock.now())),
    [`GET ${BASE}/rates/:symbol`]: (call): CryptoQuote => {
      const price = priceAt(coinOf(call.param('symbol')), call.bank.clock.now());
      return { saleRate: sold(price), purchaseRate: bought(price) };
    },
    [`GET ${BASE}/historical/prices/:symbol`]: (call): CryptoPricePoint[] => {
      const symbol = coinOf(call.param('symbol'));
      // An unknown period falls back to no steps, which yields a single point with the current
      // price.
      const [steps, every] = CHARTS[call.query.period ?? ''] ?? [0, 0];
      const now = call.bank.clock.now().getTime();
      // One point more than there are steps, so that both ends are included: DAILY gives 25
      // prices, from 24 hours ago to now.
      return Array.from({ length: steps + 1 }, (_, index) => {
        const date = new Date(now - (steps - index) * every);
        return { averagePrice: String(priceAt(symbol, date)), date: timeOf(date) };
      });
    },
    [`GET ${BASE}/guides`]: (call): CryptoGuide[] => [
      { type: 'COMO_COMPRAR', ...filmOf(call, 'comprar') },
      { type: 'COMO_VENDER', ...filmOf(call, 'vender') },
    ],

    [`GET ${BASE}/balances`]: ({ customer }, of): CryptoBalance[] => {
      const { coins } = of(customer);
      // A coin that was sold completely disappears from the list, which works because `confirm`
      // rounds what is left to an exact 0.
      return SYMBOLS.filter((symbol) => coins[symbol] > 0).map((symbol) => ({
        symbol,
        amount: coins[symbol].toFixed(8),
      }));
    },
    [`GET ${BASE}/limits`]: (call, of): CryptoLimits => limitsOf(call, of(call.customer)),

    [`POST ${BASE}/prepare-purchase-order`]: (call, of): CryptoPurchaseOrder => {
      const { symbol, ...order } = call.body<CryptoPurchaseRequest>();
      const arsAmount = amountOf(order.arsAmount);
      const coin = coinOf(symbol);
      const rate = bought(priceAt(coin, call.bank.clock.now()));
      // The pesos are exactly what the customer entered, and the coins are rounded to 8 decimals.
      // At a rate of 1,509.90, 100,000 pesos buy 66.22955163 USDC.
      const coins = Number((arsAmount / rate).toFixed(8));
      const id = prepare(call, of(call.customer), {
        kind: 'BUY',
        symbol: coin,
        coins,
        pesos: arsAmount,
        rate,
      });
      return {
        id,
        rate: String(rate),
        cryptoCreditAmount: coins.toFixed(8),
        arsDebitAmount: arsAmount.toFixed(2),
      };
    },
    [`POST ${BASE}/prepare-sale-order`]: (call, of): CryptoSaleOrder => {
      const { symbol, ...order } = call.body<CryptoSaleRequest>();
      const amount = amountOf(order.amount);
      const coin = coinOf(symbol);
      const rate = sold(priceAt(coin, call.bank.clock.now()));
      // The other way round from a purchase: the coins are given, and the pesos follow from the
      // rate, rounded to cents.
      const pesos = Number((amount * rate).toFixed(2));
      const id = prepare(call, of(call.customer), { kind: 'SELL', symbol: coin, coins: amount, pesos, rate });
      return {
        id,
        rate: String(rate),
        arsCreditAmount: pesos.toFixed(2),
        cryptoDebitAmount: amount.toFixed(8),
      };
    },
    [`POST ${BASE}/confirm-purchase-order/:id`]: (call, of) => confirm(call, of(call.customer), 'BUY'),
    [`POST ${BASE}/confirm-sale-order/:id`]: (call, of) => confirm(call, of(call.customer), 'SELL'),

    // The symbol is only compared, so an unknown one gives an empty list where the rate routes
    // answer 404.
    [`GET ${BASE}/movements/:symbol`]: (call, of): CryptoMovement[] =>
      of(call.customer)
        .operations.filter(({ symbol }) => symbol === call.param('symbol'))
        .map(({ kind, at, coins }) => ({
          operationType: kind,
          operationDate: at.slice(0, 10),
          cryptoAmount: coins.toFixed(8),
        })),
    [`GET ${BASE}/movements`]: ({ customer }, of): CryptoReceiptItem[] =>
      of(customer).operations.map(({ id, at, kind, symbol, coins, pesos }) => {
        const sides = [
          { amount: pesos, symbol: 'ARS' as const },
          { amount: coins, symbol },
        ] as const;
        // A purchase goes from pesos to coins, a sale from coins to pesos, so the two sides swap
        // places.
        const [origin, destination] = kind === 'BUY' ? sides : [sides[1], sides[0]];
        return {
          id,
          operationDate: at.slice(0, 10),
          originAmount: origin.amount,
          originSymbol: origin.symbol,
          destinationAmount: destination.amount,
          destinationSymbol: destination.symbol,
        };
      }),
    [`GET ${BASE}/receipts/:id`]: async (call, of) => {
      // The id is the ledger's transaction number, which `confirm` also returns to the app. Only
      // the customer's own operations are searched.
      const operation = of(call.customer).operations.find(({ id }) => id === call.param('id'));
      if (!operation) throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      const { firstName, lastName, cuil } = call.customer;
      const content = await documentOf({
        title: operation.kind === 'BUY' ? 'Compra de criptomonedas' : 'Venta de criptomonedas',
        rows: [
          ['Titular', `${firstName} ${lastName}, CUIL ${cuil}`],
          ['Moneda', `${operation.coins.toFixed(8).replace('.', ',')} ${operation.symbol}`],
          ['Pesos', written(toCents(operation.pesos))],
          ['Cotización', written(toCents(operation.rate))],
          ['Fecha', writtenDate(operation.at)],
          ['Número de operación', operation.id],
        ],
      });
      return { fileName: `comprobante_cripto_${operation.id}`, content };
    },
  },
});

/**
 * Narrows free text to a known symbol. Searching the list, and not indexing `COINS`, keeps
 * inherited names such as "toString" from counting as a coin.
 */
function coinOf(symbol: string | undefined): Coin {
  const coin = SYMBOLS.find((each) => each === symbol);
  if (!coin) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
  return coin;
}

const filmOf = (call: Call, name: string) => ({
  videoUrl: call.address(`/sandbox/films/${name}.webm`),
  imageUrl: call.address(`/sandbox/pictures/${name}.png`),
});

/** Returns the price in pesos, always the same for the same moment. */
function priceAt(symbol: Coin, date: Date) {
  const { price, swing } = COINS[symbol];
  const days = date.getTime() / (24 * HOUR);
  const hours = 0.5 * Math.sin(days * 7.1) + 0.2 * Math.sin(days * 23) + 0.08 * Math.sin(days * 71);
  // The sines add up to at most 3.78 in either direction, so the price stays within 3.78 times
  // `swing` of the average: about 11.3% for BTC and 18.9% for LTC. A `swing` above roughly 0.26
  // could make it negative.
  const wave = hours + Math.sin(days * 1.3) + 2 * Math.sin(days / 40);
  return Number((price * (1 + swing * wave)).toFixed(2));
}
/**
 * The customer pays 1.2% above the average and, in `sold`, gets 1.2% below it: at 1,492, that is
 * 1,509.90 against 1,474.10.
 */
const bought = (price: number) => Number((price * 1.012).toFixed(2));
const sold = (price: number) => Number((price * 0.988).toFixed(2));

function rateOf(symbol: Coin, now: Date): CryptoRate {
  const price = priceAt(symbol, now);
  // Compares with the price 24 hours earlier: from 100 to 103 gives 3. The sign travels separately
  // as `tendencyIndicator`, so the percentage is written without it.
  const change = (price / priceAt(symbol, new Date(now.getTime() - 24 * HOUR)) - 1) * 100;
  return {
    symbol,
    name: COINS[symbol].name,
    rate: String(price),
    saleRate: String(sold(price)),
    assetVariation: {
      tendencyIndicator: change < 0 ? '-' : '+',
      percentage: Math.abs(change).toFixed(2),
    },
  };
}

/** Returns the limits for purchases and sales: of those per day, month and year, the one with the least left. */
function limitsOf({ bank }: Call, { operations }: Wallet): CryptoLimits {
  const today = bank.clock.today();
  const limit = (kind: Order['kind']): CryptoLimit => {
    // Purchases and sales are counted apart, so selling doesn't use up what may still be bought.
    const done = operations.filter((operation) => operation.kind === kind);
    const within = (time: string) => done.filter(({ at }) => at.startsWith(time));
    const left = Object.entries(PESOS).map(([period, { most, since }]) => ({
      period,
      available: within(since(today)).reduce((rest, { pesos }) => rest - pesos, most),
    }));
    // With 450,000 pesos bought today and nothing before, 50,000 are left for the day, 350,000 for
    // the month and 550,000 for the year, so the daily limit applies. Had they been bought earlier
    // in the month, the monthly one would, with 350,000.
    const least = left.reduce((one, other) => (other.available < one.available ? other : one));
    const hasAvailableTransaction = within(today).length < DAILY_ORDERS;
    // When the day's orders are used up, the period is DAILY whatever the amounts say, since the
    // next day is what allows another order. The amount is cut off at 0 because sales within the
    // leeway can push the rest below it.
    return {
      period: hasAvailableTransaction ? least.period : 'DAILY',
      allowedMinimum: String(SMALLEST[kind]),
      availableAmount: Math.max(0, least.available).toFixed(2), // a sale may exceed it: see LEEWAY
      hasAvailableTransaction,
    };
  };
  return { purchase: limit('BUY'), sale: limit('SELL') };
}

/** Checks an order and keeps its price for `QUOTE_MS`. No money moves yet. */
function prepare(call: Call, wallet: Wallet, order: Omit<Order, 'expires'>): string {
  if (NOT_ENABLED.includes(call.customer.username)) throw new Refusal(403, 'FORBIDDEN');
  if (!wallet.hasSigned) throw new Refusal(409, 'TERMS_NOT_SIGNED');
  const limits = limitsOf(call, wallet);
  const { availableAmount, hasAvailableTransaction } = order.kind === 'BUY' ? limits.purchase : limits.sale;
  // Only sales need it, as a purchase is entered in pesos directly. With 500,000 available, a sale
  // passes up to 510,000, and the minimum of 500 drops to 490.
  const leeway = order.kind === 'SELL' ? LEEWAY : 0;
  const fits =
    order.pesos >= SMALLEST[order.kind] * (1 - leeway) &&
    order.pesos <= Number(availableAmount) * (1 + leeway);
  if (!fits || !hasAvailableTransaction) throw new Refusal(422, 'INVALID_AMOUNT');
  const id = randomUUID();
  // The time comes from the bank's clock, as in `confirm`, so moving that clock forward also makes
  // orders expire. The balance isn't checked until then.
  wallet.orders.set(id, { ...order, expires: call.bank.clock.now().getTime() + QUOTE_MS });
  return id;
}

/** Carries a prepared order out, once. Returns the same answer if the call is repeated after a lost answer. */
function confirm(call: Call, wallet: Wallet, kind: Order['kind']): CryptoConfirmation {
  const { bank, customer } = call;
  // Orders belong to one wallet, so the id of another customer's order isn't found.
  const order = wallet.orders.get(call.param('id'));
  const isBuying = kind === 'BUY';
  // Covers a missing order as well as one of the other kind, which would reach the wrong route.
  if (order?.kind !== kind) throw new Refusal(409, isBuying ? 'CRYPTO_PURCHASE_ERROR' : 'CRYPTO_SALE_ERROR');
  // Has to come before the expiry check: a repeated call may arrive after the 30 seconds and must
  // still get its answer, without a second movement of money.
  if (order.answer) return order.answer;
  if (order.expires < bank.clock.now().getTime()) throw new Refusal(409, 'CRYPTO_TIME_EXCEEDED');

  const { symbol, coins, pesos, rate } = order;
  const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
  const amount = toCents(pesos);
  // The balance is compared in cents, the wallet in coins. Both may have changed since the order
  // was prepared, so this is checked here.
  if (isBuying ? account.balance < amount : wallet.coins[symbol] < coins)
    throw new Refusal(409, 'CRYPTO_DEBIT_ERROR');
  const description = `${isBuying ? 'Compra' : 'Venta'} de ${COINS[symbol].name}`;
  const leg = { account, kind: 'investment', description } as const;
  // The ledger sees only the peso side, as the source of a purchase or the target of a sale. It
  // goes before the change to the wallet, so that a failure here leaves the coins untouched.
  const { transactionNum } = bank.ledger.move({ amount, ...(isBuying ? { from: leg } : { to: leg }) });
  // Rounding removes the residue of floating-point sums: 0.1 + 0.2 becomes 0.3 and not
  // 0.30000000000000004.
  wallet.coins[symbol] = Number((wallet.coins[symbol] + (isBuying ? coins : -coins)).toFixed(8));
  wallet.operations.unshift({
    id: transactionNum,
    at: timeOf(bank.clock.now()),
    kind,
    symbol,
    coins,
    pesos,
    rate,
  });
  // No button of the app leads to the coins, only links. The first message with one may be deleted by now.
  if (isBuying)
    bank.notify(customer.username, {
      title: `Compraste ${COINS[symbol].name}`,
      message: 'Tocá acá para ver tus criptos o venderlas. Antes abrí «Más» en el inicio.',
      link: 'https://www.lumonet.example/cripto',
    });
  // Kept on the order as the mark that it was carried out. Credit is what the customer receives
  // and debit what they give, so the units swap between purchase and sale.
  order.answer = {
    creditAmount: isBuying ? coins : pesos,
    debitAmount: isBuying ? pesos : coins,
    rate,
    transactionId: transactionNum,
  };
  return order.answer;
}
