import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Extraction } from '../src/services/CashExtractionService.types.ts';
import type { PaymentReceiptEntry } from '../src/services/CreditCardsService.types.ts';
import type { CryptoReceiptItem } from '../src/services/CryptoService.types.ts';
import type { MepHistoryItem } from '../src/services/DollarMepService.types.ts';
import type { ExchangeHistoryItem } from '../src/services/ExchangeService.types.ts';
import type { FciOperation } from '../src/services/FciService.types.ts';
import type { FixedTermRow } from '../src/services/FixedTermService.types.ts';
import type { LoanList } from '../src/services/LoanService.types.ts';
import type { ModoUser } from '../src/services/ModoService.types.ts';
import type { PaymentHistoryItem } from '../src/services/PaymentService.types.ts';
import type { TransferRecord } from '../src/services/TransferService.types.ts';
import { addMonths, momentOf } from './frame/calendar.ts';
import type { Movement } from './frame/Ledger.ts';
import { toCents, written } from './frame/money.ts';
import { openBank } from './testing/openBank.ts';
import { wordsIn } from './testing/wordsIn.ts';

const { current, customer, emailed } = await openBank();
const { clock, ledger } = current();
const start = clock.today();
/** What customers begin with is no matter here: everything happens on later days. */
const isSince = (at: string) => at.slice(0, 10) > start;

/** One of each kind, and whoever opens an account now. */
const OWNERS = [
  'cliente',
  'amigo',
  'sindolares',
  'dolarbloqueado',
  'agendada',
  'efectivo',
  'inversora',
  'sincomprobar',
  'prestamo',
  'refinancia',
  'debito',
  'enmora',
  'recien',
];

/** An entry of a list: what the accounts must have felt of it, in cents, and where its receipt is. */
type Entry = { cents: number[]; receipt?: () => Promise<{ template?: string; content?: string }> };
type Book = [name: string, isOfIt: (movement: Movement) => boolean, entries: Entry[]];

const called = (description: RegExp) => (movement: Movement) => description.test(movement.description);
const spent = ({ amount }: { amount: number }): Entry => ({ cents: [-toCents(amount)] });

/** Every list of operations that the app shows, beside the movements that it must agree with. */
async function booksOf(owner: string): Promise<Book[]> {
  const call = customer(owner);
  /** All pages, from the day after the first. */
  async function list<Item>(path: string, dateOf: (item: Item) => string) {
    const found: Item[] = [];
    for (let page = 1; found.length === 100 * (page - 1); page += 1)
      found.push(...(await call('GET', `${path}page=${page}&pageSize=100`)).results);
    return found.filter((item) => isSince(dateOf(item)));
  }
  const days = `dateFrom=${start}&`;
  const month = clock.today().slice(0, 7);
  const transfers = await list<TransferRecord>(`transfer?sinceDate=${start}&`, ({ updated }) => updated);
  const exchanges = await list<ExchangeHistoryItem>(
    `exchanges/history?${days}`,
    (item) => item.operation.created,
  );
  const dollars = await list<MepHistoryItem>(
    `exchanges/dollar-mep/history?${days}`,
    (item) => item.operation.created,
  );
  const bills = await list<PaymentHistoryItem>('payment/history?', ({ paymentDate }) => paymentDate);
  const cash = await list<Extraction>(`extractions/history?${days}`, ({ operation }) => operation.created);
  const deposits: FixedTermRow[] = await call('GET', 'fixed-term/history');
  const orders: FciOperation[] = (await call('POST', 'fci/operations', { pageSize: 1000 })).results;
  const coins: CryptoReceiptItem[] = await call('GET', 'crypto/movements');
  const loads: Record<string, { amount: number; created: string }[]> = {
    phone: await call('GET', 'refill/telephony/loads'),
    transport: await call('GET', 'sube/loads'),
  };
  const cards: PaymentReceiptEntry[] = await call('GET', `credit-cards/payments/history?month=${month}`);

  return [
    [
      'transfers',
      ({ kind }) => kind === 'transferOut',
      transfers.map(({ token, amount }) => ({
        ...spent({ amount }),
        receipt: () => call('POST', 'template/transfer-ticket-app', { token }),
      })),
    ],
    [
      'exchanges',
      called(/moneda extranjera$/),
      exchanges.map(({ amount, rate, operation: { taxes = [], subAccount } }) => {
        const cost = taxes.reduce((sum, { percentage }) => sum + (amount * percentage) / 100, amount);
        const isPurchase = subAccount.currency === 'ARS';
        return { cents: [-toCents(cost), toCents(isPurchase ? amount / rate : amount * rate)] };
      }),
    ],
    [
      'dollars',
      called(/dólar MEP$|^Acreditación de dólares$/),
      dollars.map(({ id, instrument, flow, amount, creditAmount }) => {
        const isSale = instrument === 'AY24';
        return {
          cents: [
            toCents(isSale || flow === 'CREDIT' ? amount : -amount),
            ...(isSale ? [-toCents(creditAmount)] : []),
          ],
          receipt: () => call('GET', `exchanges/dollar-mep/ticket?id=${id}`),
        };
      }),
    ],
    [
      'bills',
      ({ reference }) => reference === 'Pago de servicios',
      bills.map(({ amount, transactionNumber }) => ({
        ...spent({ amount }),
        receipt: () => call('POST', 'template/payment-ticket', { transactionNumber }),
      })),
    ],
    ['cash', ({ kind }) => kind === 'withdrawal', cash.map(spent)],
    [
      'deposits',
      called(/lazo fijo$/),
      deposits
        .filter(({ instruction }) => instruction === 'CREDIT_ALL')
        .map(({ amount, interests, creationDate, endDate, statusType }) => ({
          cents: [
            ...(isSince(creationDate) ? [-toCents(amount)] : []),
            ...(isSince(endDate) && statusType === 'INACTIVE' ? [toCents(amount + interests)] : []),
          ],
        })),
    ],
    [
      'funds',
      called(/ de fondo$/),
      orders
        .filter(({ operation }) => isSince(operation.created))
        .map(({ id, type, amount, operation }) => ({
          cents: [toCents(type === 'RESCUE' ? amount : -amount)],
          receipt: () => call('GET', `fci/ticket?idOperation=${id}&account=${operation.account}`),
        })),
    ],
    [
      'coins',
      called(/ de Bitcoin$/),
      coins.map(({ id, originAmount }) => ({
        ...spent({ amount: Number(originAmount) }),
        receipt: () => call('GET', `crypto/receipts/${id}`),
      })),
    ],
    ...Object.entries(loads).map(
      ([name, made]): Book => [
        name,
        ({ kind }) => kind === name,
        made.filter(({ created }) => isSince(created)).map(spent),
      ],
    ),
    [
      'cards',
      ({ at, description }) => at.startsWith(month) && description === 'Pago de tarjeta de crédito',
      cards.map(({ amount, cobNumber }) => ({
        ...spent({ amount }),
        receipt: () => call('POST', 'template/credit-card-ticket', { cobNumber }),
      })),
    ],
  ];
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const sorted = (amounts: number[]) => amounts.sort((one, other) => one - other);

/** Holds a customer's accounts, lists and receipts against each other. */
async function audit(owner: string) {
  const accounts = ledger.of(owner);
  for (const { balance, movements } of accounts) {
    movements.forEach((movement, index) => {
      const before = movements[index - 1];
      assert.equal(movement.balance, (before?.balance ?? 0) + movement.amount, `${owner}, ${movement.at}`);
      assert.ok(movement.balance >= 0 && movement.at >= (before?.at ?? ''), `${owner}, ${movement.at}`);
    });
    assert.equal(balance, movements.at(-1)?.balance ?? 0);
  }
  const moved = accounts.flatMap(({ movements }) => movements);
  const amountsOf = (isWanted: (movement: Movement) => boolean) =>
    moved.filter(isWanted).map(({ amount }) => amount);
  for (const [name, isOfIt, entries] of await booksOf(owner)) {
    assert.deepEqual(
      sorted(entries.flatMap(({ cents }) => cents)),
      sorted(amountsOf((movement) => isSince(movement.at) && isOfIt(movement))),
      `${name} of ${owner}`,
    );
    const [last] = entries;
    if (!last?.receipt) continue;
    const { template, content = template } = await last.receipt();
    const figures = written(Math.abs(last.cents[0] ?? 0)).replace('$ ', '');
    const words = wordsIn(Buffer.from(content ?? '', 'base64')).join();
    assert.ok(words.includes(figures), `the receipt of ${figures} in ${name} of ${owner}`);
  }
  const loans: LoanList = await customer(owner)('GET', `loan?accountNumber=${accounts[0]?.number}`);
  const paid = sum([...loans.activeLoans, ...loans.canceledLoans].map((loan) => toCents(loan.payedAmount)));
  assert.equal(paid + sum(amountsOf(called(/^Cuota|^Pago de préstamo/))), 0, `loans of ${owner}`);
}

async function carryOut(owner: string, path: string, order: object) {
  const answer = await customer(owner)('POST', path, { ...order, secondFactorToken: emailed(owner) });
  assert.notEqual(typeof answer, 'string', `${path}: ${answer}`);
  return answer;
}

const deposit = (owner: string) =>
  carryOut(owner, 'fixed-term', {
    account: ledger.find({ owner, currency: 'ARS' }),
    capital: 50_000,
    term: 30,
    rate: 29,
    instruction: 'CREDIT_ALL',
  });

/** A month in which somebody does all else that can be done with money. */
async function spendAMonth(owner: string) {
  const call = customer(owner);
  const { documentNumber } = current().customer({ username: owner });
  const [pesos, dollars] = (['ARS', 'USD'] as const).map((currency) => ledger.find({ owner, currency }));
  assert.ok(pesos && dollars);
  const account = { accountNumber: pesos.number, subOperation: pesos.subAccount };
  const order = (path: string, body: object) => carryOut(owner, path, body);
  const [purchase, sale] = await call('GET', 'exchanges/rate?currency=USD');
  const priceOf = async (what: string) => (await call('GET', `investments/dolar-mep/${what}-price`)).price;
  const { accountNumber } = await call('GET', `exchanges/dollar-mep/account?number=${pesos.number}`);
  const fund = { account: { accountNumber }, cuil: documentNumber, fciSpecie: '14296', shareCount: 1 };
  const { accessToken, cards }: ModoUser = await call('GET', 'modo/user');
  const card = cards.find(({ card_type }) => card_type === 'CREDIT');
  const coin = { symbol: 'BTC', arsAmount: 5_000 };

  for (const alias of ['amigo.pesos.lumo', 'recien.pesos.lumo'])
    await order('transfer', {
      amount: 12_345.67,
      originReference: { reference: pesos.cbu },
      destinationReference: { reference: alias },
    });
  for (const [amount, { intuitiveRate: rate }, debitAccount, creditAccount] of [
    [146_500, sale, pesos, dollars],
    [20, purchase, dollars, pesos],
  ])
    await order('exchanges', { amount, rate, debitAccount, creditAccount });
  const rate = await priceOf('purchase');
  await order('investments/dolar-mep/buy-dollars', { debitAmount: 50_000, rate, termType: 'SPOT' });
  await order('investments/dolar-mep/sell-dollars', { amount: 15, rate: await priceOf('sale') });
  await order('fci/subscription', { ...fund, amount: 20_000 });
  await order('fci/rescue', { ...fund, amount: 5_000 });
  const { id } = await order('crypto/prepare-purchase-order', coin);
  await order(`crypto/confirm-purchase-order/${id}`, {});
  await order('sube/card/6061268812345678/amount-load', { ...account, amount: 2_000 });
  const phone = { phoneNumber: '1155550142', provider: 'Benteveo' };
  await order('refill/telephony/amount-load', { ...account, ...phone, amount: 1_500 });
  await order('extractions', { amount: 3_000, debitAccount: pesos, extractionContact: { documentNumber } });
  const debt = { clientId: '4455', alternativeAmount: 7_250.5, manuallyAdded: true };
  await order('payment/payments', { account, debt, organization: { code: '105' } });
  await order('modo/create/payment', {
    qr: 'lumo-qr:feria',
    accessToken,
    total_amount: 9_000,
    payment_method: { id: card?.card_id, type: 'CARD', cvv: '1234' },
  });
}

test('two years of every kind of customer: accounts, lists and receipts agree month by month', async () => {
  current().enrol({
    username: 'recien',
    situation: '',
    firstName: 'Ana',
    lastName: 'Paz',
    documentNumber: '43111222',
    accounts: [
      { currency: 'ARS', balance: 0 },
      { currency: 'USD', balance: 0 },
    ],
  });
  await customer('inversora')('POST', 'investments/dolar-mep/automatic', { automatic: true });
  for (let month = 1; month <= 24; month += 1) {
    const day = addMonths(start, month);
    clock.set(momentOf(day, 15));
    for (const owner of OWNERS) {
      const to = {
        account: ledger.find({ owner, currency: 'ARS' }),
        kind: 'deposit',
        description: 'Haberes',
      } as const;
      ledger.move({ amount: 60_000_000, to });
    }
    for (const owner of ['cliente', 'recien']) await deposit(owner);
    await spendAMonth('cliente');
    clock.set(momentOf(day, 40));
    for (const owner of OWNERS) await audit(owner);
    for (const currency of ['ARS', 'USD', 'EUR'] as const) {
      const balances = ledger.accounts.filter((account) => account.currency === currency);
      assert.equal(sum(balances.map(({ balance }) => balance)), -ledger.outside[currency]);
    }
  }
});
