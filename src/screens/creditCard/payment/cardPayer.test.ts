import { CreditCardsService } from '@/services/CreditCardsService';
import type { PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { ask } from '@/utils/ask';
import { latestDay } from '@/utils/bankToday';
import { likeOrder } from '@/utils/testing/likeOrder';

import { type CardOrder, cardPayer, HalfLost } from './cardPayer';
import { debitsOf, errorOf } from './debitsOf';

jest.mock('@/utils/ask', () => ({ ask: jest.fn() }));
jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

const order = {
  card: { token: 'card' },
  debits: [
    { currency: 'USD', amount: 20 },
    { currency: 'ARS', amount: 5000 },
  ],
  accounts: [{ currency: 'ARS' }, { currency: 'USD' }],
} as unknown as CardOrder;

beforeEach(() => {
  jest.useFakeTimers();
  SessionStore.user.dni += '1'; // each test has its own customer, who isn't asked about the orders of earlier tests
});

afterEach(() => jest.useRealTimers());

/** Returns the result of a payment, or the code of its failure, without waiting in real time. */
async function outcome(payment: Promise<unknown>) {
  const told = payment.catch((error: ServiceError | HalfLost) =>
    error instanceof HalfLost ? `dollars ${error.dollars}` : error.code,
  );
  await jest.runAllTimersAsync();
  return told;
}

type Fate = 'paid' | 'refused' | 'lost' | 'lost before it came';

/** Fakes a bank that answers the debits of each currency with the given fates, and lists the debits that arrived. */
function bankWith(fates: Record<'ARS' | 'USD', Fate[]>) {
  const list: PaymentReceiptEntry[] = [];
  const sent: string[] = [];
  /** The number of debits after which the list fails. */
  const bank = { listsUntil: 9 };
  jest.spyOn(CreditCardsService, 'getReceiptOfPayments').mockImplementation(async (month) => {
    if (sent.length > bank.listsUntil) throw new ServiceError(500);
    return month === `${latestDay().slice(0, 7)}-01` ? [...list] : []; // nothing was paid in the month before
  });
  jest.spyOn(CreditCardsService, 'pay').mockImplementation(
    likeOrder(async ({ account, amount }) => {
      const currency = account.currency as 'ARS' | 'USD';
      sent.push(currency);
      const fate = fates[currency].shift();
      if (fate === 'refused') throw new ServiceError(422);
      if (fate !== 'lost before it came') list.push({ cobNumber: list.length + 1, amount, date: '' });
      if (fate !== 'paid') throw new ServiceError(0);
    }),
  );
  return { sent, bank };
}

test.each<[Fate, Fate, string[], string | undefined]>([
  ['paid', 'paid', [], undefined],
  ['paid', 'refused', ['ARS'], 'ERROR_PAY_ARS_NO_USD'],
  ['refused', 'paid', ['USD'], 'ERROR_PAY_USD_NO_ARS'],
  ['refused', 'refused', ['USD', 'ARS'], 'ERROR_PAY_ARS_USD'],
  ['lost', 'paid', [], undefined],
])('with dollars %s and pesos %s, the currencies that failed are %j', async (usd, ars, failed, error) => {
  const { sent } = bankWith({ USD: [usd], ARS: [ars] });
  const pay = cardPayer();
  expect(await outcome(pay(order))).toEqual(failed);
  expect(sent).toEqual(['USD', 'ARS']);
  expect(errorOf(order.debits, failed as ('ARS' | 'USD')[])).toBe(error);
});

test('a debit that never arrived is sent again, even if the other currency had the same amount', async () => {
  const { sent } = bankWith({ USD: ['paid'], ARS: ['lost before it came', 'paid'] });
  const debits = order.debits.map((debit) => ({ ...debit, amount: 500 }));
  const pay = cardPayer();
  expect(await outcome(pay({ ...order, debits }))).toBe('dollars paid');
  jest.mocked(ask).mockResolvedValue(true);
  expect(await outcome(pay({ ...order, debits }))).toEqual([]);
  expect(sent).toEqual(['USD', 'ARS', 'ARS']);
});

test('a debit that the bank has taken is not sent again, even if the list failed at first', async () => {
  const { sent, bank } = bankWith({ USD: ['paid'], ARS: ['lost', 'paid'] });
  const pay = cardPayer();
  bank.listsUntil = 1;
  expect(await outcome(pay(order))).toBe('dollars paid');
  bank.listsUntil = 9;
  expect(await outcome(pay(order))).toEqual([]);
  expect(sent).toEqual(['USD', 'ARS']);
});

test.each<[Fate, Fate, string, string[]]>([
  ['lost before it came', 'paid', 'dollars lost', ['USD']],
  ['paid', 'lost before it came', 'dollars paid', ['USD', 'ARS']],
  ['refused', 'lost before it came', 'dollars refused', ['USD', 'ARS']],
])('with dollars %s and pesos %s, the customer is told: %s', async (usd, ars, told, currencies) => {
  const { sent } = bankWith({ USD: [usd], ARS: [ars] });
  expect(await outcome(cardPayer()(order))).toBe(told);
  expect(sent).toEqual(currencies);
});

test('after a lost payment, the customer is asked only once about both currencies', async () => {
  const { sent } = bankWith({ USD: ['lost before it came', 'refused'], ARS: ['paid'] });
  expect(await outcome(cardPayer()(order))).toBe('dollars lost');
  jest.mocked(ask).mockResolvedValue(true);
  expect(await outcome(cardPayer()(order))).toEqual(['USD']);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(sent).toEqual(['USD', 'USD', 'ARS']);
});

test('a customer who calls off the pesos still learns that the dollars were paid', async () => {
  const { sent, bank } = bankWith({ USD: ['lost', 'paid'], ARS: [] });
  bank.listsUntil = 0;
  expect(await outcome(cardPayer()(order))).toBe('dollars lost');
  jest.mocked(ask).mockImplementationOnce(async () => {
    bank.listsUntil = 9;
    return true;
  });
  jest.mocked(ask).mockResolvedValue(false);
  expect(await outcome(cardPayer()(order))).toEqual(['ARS']);
  expect(sent).toEqual(['USD', 'USD']);
});

test.each([
  [20, 5000, ['USD', 'ARS']],
  [20, 0, ['USD']],
])('paying %s dollars and %s pesos separately makes debits in %s', (usd, ars, currencies) => {
  const payment = {
    paymentType: 'PESOS_USD',
    methodToPay: 'FOR_CURRENCY',
    amountPesos: { value: ars, currency: '$' },
    amountDollars: { value: usd, currency: 'u$s' },
  } as const;
  expect(debitsOf(payment, 0).map(({ currency }) => currency)).toEqual(currencies);
});
