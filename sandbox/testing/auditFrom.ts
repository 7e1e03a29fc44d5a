import assert from 'node:assert/strict';

import type { Extraction } from '../../src/services/CashExtractionService.types.ts';
import type { PaymentReceiptEntry } from '../../src/services/CreditCardsService.types.ts';
import type { CryptoReceiptItem } from '../../src/services/CryptoService.types.ts';
import type { MepHistoryItem } from '../../src/services/DollarMepService.types.ts';
import type { ExchangeHistoryItem } from '../../src/services/ExchangeService.types.ts';
import type { FciOperation } from '../../src/services/FciService.types.ts';
import type { FixedTermRow } from '../../src/services/FixedTermService.types.ts';
import type { LoanList } from '../../src/services/LoanService.types.ts';
import type { PaymentHistoryItem } from '../../src/services/PaymentService.types.ts';
import type { TransferRecord } from '../../src/services/TransferService.types.ts';
import type { Movement } from '../frame/Ledger.ts';
import { toCents, written } from '../frame/money.ts';
import type { OpenBank } from './openBank.ts';
import { wordsIn } from './wordsIn.ts';

/** An operation in one of the app's lists: the movements that it must have caused, in cents, and its receipt. */
type Entry = { cents: number[]; receipt?: () => Promise<{ template?: string; content?: string }> };
type Book = [name: string, isOfIt: (movement: Movement) => boolean, entries: Entry[]];

const called = (description: RegExp) => (movement: Movement) => description.test(movement.description);
const spent = ({ amount }: { amount: number }): Entry => ({ cents: [-toCents(amount)] });

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const sorted = (amounts: number[]) => amounts.sort((one, other) => one - other);

/** Returns a check that balances, lists and receipts agree from tomorrow on, and that no money appears or gets lost. */
export function auditFrom({ current, customer }: OpenBank) {
  const { clock, ledger } = current();
  const start = clock.today();
  /** Whether something happened after the first day. What customers begin with isn't checked. */
  const isSince = (at: string) => at.slice(0, 10) > start;

  /** Loads each list of operations that the app shows, with a filter for the movements that must agree with it. */
  async function booksOf(owner: string): Promise<Book[]> {
    const call = customer(owner);
    /** Loads all pages of a list, without the entries of the first day. */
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

  async function check(owner: string) {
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

  return async function audit(owners: readonly string[]) {
    for (const owner of owners) await check(owner);
    for (const [currency, outside] of Object.entries(ledger.outside)) {
      const held = ledger.accounts.filter((account) => account.currency === currency);
      assert.equal(sum(held.map(({ balance }) => balance)) + outside, 0, currency);
    }
  };
}
