import type {
  ExchangeHistoryItem,
  ExchangeRate,
  ExchangeTax,
} from '../../src/services/ExchangeService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import { timeOf } from '../frame/calendar.ts';
import { type Account, checkReceiver } from '../frame/Ledger.ts';
import { toCents } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

/** Prices of one unit in pesos: `sale` when the bank sells it, `purchase` when the bank buys it. */
const PRICES = table<{ sale: number; purchase: number }>({
  USD: { sale: 1465, purchase: 1415 },
  EUR: { sale: 1702, purchase: 1610 },
});

const PURCHASE_TAXES: ExchangeTax[] = [
  { type: 'TAX_27541', percentage: 0 },
  { type: 'TAX_RG_4815', percentage: 30 },
];

const MONTHLY_DOLLARS = 200;
const DAILY_EXCHANGES = 3;

const RISEN = 'officialRisen';
const FORBIDDEN = 'exchangeForbidden';

type Exchange = {
  amount: number;
  rate: number;
  creditAccount: { cbu: string };
  debitAccount: { cbu: string };
};

/** The official exchange of currencies. */
export const exchanges = area<PerCustomer<ExchangeHistoryItem[]>>({
  start: perCustomer(() => []),
  guide: () => ({
    title: 'Dólar oficial',
    text: `Se pueden comprar hasta u$s ${MONTHLY_DOLLARS} por mes, y hacer ${DAILY_EXCHANGES} operaciones por día.`,
    switches: [
      { name: RISEN, label: 'El dólar oficial aumentó $ 10' },
      { name: FORBIDDEN, label: 'El Banco Central no deja cambiar moneda extranjera' },
    ],
  }),
  routes: {
    'GET api/v1/exchanges/rate': ({ bank, query }) => ratesOf(bank, query.currency ?? ''),

    'POST api/v1/exchanges': (call, of) => {
      const { bank, customer } = call;
      const { amount = 0, rate, debitAccount, creditAccount } = call.body<Exchange>();
      const owned = (cbu = '') => bank.ledger.find({ owner: customer.username, cbu });
      const [from, to] = [owned(debitAccount?.cbu), owned(creditAccount?.cbu)];
      const isPurchase = from.currency === 'ARS';
      const foreign = isPurchase ? to : from;
      const offer = ratesOf(bank, foreign.currency).find(
        ({ currencyFrom, currencyTo }) =>
          currencyFrom.currency === from.currency && currencyTo.currency === to.currency,
      );
      if (!offer) throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
      if (rate !== offer.intuitiveRate) throw new Refusal(422, 'UNEXPECTED_RATE_VARIATION');

      const history = of(customer);
      const [asked, credited] = [toCents(amount), toCents(amount * offer.rate)];
      if ((isPurchase ? credited : asked) < 100) throw new Refusal(422, 'INVALID_AMOUNT');
      checkLimits(bank, history, isPurchase ? credited : 0);
      const taxes = (offer.taxes ?? []).map((tax) => ({ ...tax, amount: (amount * tax.percentage) / 100 }));
      const debited = toCents(taxes.reduce((sum, tax) => sum + tax.amount, amount));
      if (from.balance < debited) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
      checkReceiver(to);
      call.confirm();

      const description = isPurchase ? 'Compra de moneda extranjera' : 'Venta de moneda extranjera';
      bank.ledger.move(
        { amount: debited, from: { account: from, kind: 'debit', description } },
        { amount: credited, to: { account: to, kind: 'credit', description } },
      );
      history.unshift({
        rate: offer.intuitiveRate,
        amount,
        operation: { created: timeOf(bank.clock.now()), subAccount: sideOf(from), taxes },
        subAccount: sideOf(to),
      });
    },

    'GET api/v1/exchanges/history': (call, of) =>
      pageOf(call, of(call.customer), { dayOf: ({ operation }) => operation.created.slice(0, 10) }),
  },
});

/** Returns first the rate at which the bank buys the currency, then the one at which it sells it. */
function ratesOf(bank: Bank, currency: string): ExchangeRate[] {
  const price = PRICES[currency];
  if (!price) throw new Refusal(404, 'RATE_NOT_FOUND', 'No hay cotización');
  const rise = bank.isOn(RISEN) ? 10 : 0;
  const [purchase, sale] = [price.purchase + rise, price.sale + rise];
  const pesos = { currency: 'ARS' };
  return [
    { currencyFrom: { currency }, currencyTo: pesos, rate: purchase, intuitiveRate: purchase },
    {
      currencyFrom: pesos,
      currencyTo: { currency },
      rate: 1 / sale,
      intuitiveRate: sale,
      taxes: PURCHASE_TAXES,
    },
  ];
}

const sideOf = ({ branch, number, currency, subAccount }: Account) => ({
  branch,
  accountNumber: number,
  currency,
  subAccountNumber: subAccount,
});

/** Refuses an exchange beyond the limits. `bought` is in cents of the foreign currency, and 0 for a sale. */
function checkLimits(bank: Bank, history: readonly ExchangeHistoryItem[], bought: number) {
  if (bank.isOn(FORBIDDEN)) throw new Refusal(403, 'USER_DISABLED_FOR_EXCHANGE_OPS');
  const today = bank.clock.today();
  const since = (start: string) => history.filter(({ operation }) => operation.created.startsWith(start));
  if (since(today).length >= DAILY_EXCHANGES) throw new Refusal(422, 'EXCHANGE_EXCEED_DAILY_COUNT');
  const already = since(today.slice(0, 7))
    .filter(({ operation }) => operation.subAccount.currency === 'ARS')
    .reduce((sum, { amount, rate }) => sum + toCents(amount / rate), 0);
  if (bought > 0 && already + bought > toCents(MONTHLY_DOLLARS))
    throw new Refusal(422, 'EXCHANGE_RESTRICTED_AMOUNT');
}
