import { CACHED_ACTIVATED_CREDIT_CARD, CACHED_REQUEST_CREDIT_CARD } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';
import { openCall } from '@/utils/openCalls';

import { CreditCardsService } from './CreditCardsService';
import type { BankCreditCard } from './CreditCardsService.types';
import { DebitCardService } from './DebitCardService';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';

type Sent = { method: string; url: string; body: unknown };

const card = (token: string, status: BankCreditCard['status'], more = {}) => ({
  token,
  status,
  segment: 'GOLD',
  ...more,
});
const info = { paymentType: 'MANUAL', automaticDebit: {}, status: 'OK', stopDebit: false };

/** Answers the list of cards, and how each is paid unless its token is the status of a failure. */
function bankWith(cards: object[] | undefined) {
  const asked: string[] = [];
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    const { url } = this as unknown as Sent;
    const [, token] = /credit-cards\/(\w+)\/payments$/.exec(url) ?? [];
    if (!token) return cards;
    asked.push(token);
    if (Number(token)) throw new ServiceError(Number(token));
    return info;
  });
  return asked;
}

const load = (how?: { isRefresh: boolean }) => CreditCardsService.getCreditCards('20301234563', '1234', how);
const tokens = (cards: { token: string }[]) => cards.map(({ token }) => token).join('');

beforeEach(() => {
  startStore();
  SessionStore.user.taxInfo.docId = '20301234563';
  SessionStore.user.token += 'next';
});

test.each([
  [
    'a card that is being made never comes first if another one is in use',
    ['IN_PROGRESS', 'APPROVED', 'APPROVED', 'INACTIVE'],
    'CBAD',
  ],
  ['a card that is only offered never comes before one in use', ['AVAILABLE', 'APPROVED'], 'BA'],
  ['a card that is only offered never comes before one on its way', ['AVAILABLE', 'IN_PROGRESS'], 'BA'],
  ['cards keep the bank’s order if the first one is in use', ['APPROVED', 'PENDING_ACTIVATION'], 'AB'],
  ['a card that is being made can be the only one', ['IN_PROGRESS'], 'A'],
  ['a customer without cards gets an empty list', [], ''],
] as const)('%s', async (_, statuses, order) => {
  bankWith(statuses.map((status, index) => card('ABCD'[index] ?? '', status)));
  const cards = await load();
  expect(tokens(cards)).toBe(order);
  expect(storedApp().creditCards).toEqual(cards);
});

test('an empty answer means that a newcomer has no card, but not that a known one is gone', async () => {
  bankWith([card('A', 'APPROVED')]);
  await load();
  bankWith(undefined);
  await expect(load({ isRefresh: true })).rejects.toThrow();
  expect(await load()).toEqual([]);
});

test.each([
  [['AVAILABLE', 'INACTIVE'], 'BA'],
  [['PENDING_ACTIVATION', 'INACTIVE'], 'BA'],
  [['PENDING_ACTIVATION', 'APPROVED', 'INACTIVE'], 'BAC'],
] as const)(
  'a cancelled card that has just been paid only gives way to one in use: %j',
  async (statuses, order) => {
    const detail = { totalToPay: { value: 0 }, totalPaid: { value: 900 } };
    bankWith(statuses.map((status, index) => card('ABC'[index] ?? '', status, { detail })));
    expect(tokens(await load())).toBe(order);
  },
);

test('an answer that lacks the payment method leaves it unknown', async () => {
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    return (this as unknown as Sent).url.endsWith('/payments') ? { status: 'OK' } : [card('A', 'APPROVED')];
  });
  expect(await load()).toMatchObject([{ paymentInfo: undefined }]);
});

test('the payment method is loaded only for cards that have been in use, and may be empty', async () => {
  const asked = bankWith([card('A', 'APPROVED'), card('404', 'INACTIVE'), card('C', 'PENDING_ACTIVATION')]);
  const cards = await load();
  expect(asked).toEqual(['A', '404']);
  expect(cards.map(({ paymentInfo }) => paymentInfo)).toEqual([info, {}, {}]);
});

test.each([
  [{ stopDebit: true }, true],
  [{ stopDebit: false, automaticDebit: { stopDebit: true } }, true],
  [{ stopDebit: true, automaticDebit: { stopDebit: false } }, true],
  [{ automaticDebit: {} }, false],
  [{}, false],
])('a debit is paused when the bank says so in either place: %j (%s)', async (answer, stopDebit) => {
  jest.spyOn(Request.prototype, 'execute').mockResolvedValue(answer);
  expect(await CreditCardsService.getPaymentInfo('A', 'APPROVED')).toMatchObject({ stopDebit });
});

test('a card is listed even if its payment method fails to load, and then isn’t taken for one without a method', async () => {
  const bank = [card('503', 'APPROVED'), card('403', 'APPROVED'), card('B', 'APPROVED')];
  bankWith(bank);
  const cards = await load();
  expect(cards.map(({ paymentInfo }) => paymentInfo)).toEqual([undefined, undefined, info]);

  const asked = bankWith(bank);
  await load({ isRefresh: true });
  expect(asked).toEqual([]);
});

test('a payment method stays known when a refresh fails, unless an order may have changed it', async () => {
  const methods = async () => (await load()).map(({ paymentInfo }) => paymentInfo);
  bankWith([card('A', 'APPROVED')]);
  await load();
  const down = new ServiceError(503);
  jest.spyOn(CreditCardsService, 'getPaymentInfo').mockRejectedValueOnce(down).mockRejectedValueOnce(down);
  expect(await methods()).toEqual([info]);
  orderEnded({ isUnsure: false });
  expect(await methods()).toEqual([undefined]);
});

test('a card that has just come into use isn’t taken for one without a payment method', async () => {
  bankWith([card('503', 'PENDING_ACTIVATION')]);
  await load();
  bankWith([card('503', 'APPROVED')]);
  expect(await load()).toMatchObject([{ paymentInfo: undefined }]);
  bankWith([card('503', 'APPROVED')]);
  expect(await load({ isRefresh: true })).toMatchObject([{ paymentInfo: undefined }]);
});

test('a refresh of the amounts keeps a payment method that another one has found meanwhile', async () => {
  const bank = { isDown: true };
  const late = Promise.withResolvers<void>();
  let lists = 0;
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    if ((this as unknown as Sent).url.endsWith('/payments')) {
      if (bank.isDown) throw new ServiceError(503);
      return info;
    }
    lists += 1;
    if (lists === 3) await late.promise;
    return [card('A', 'APPROVED')];
  });
  await load();
  bank.isDown = false;
  const all = load();
  const amounts = load({ isRefresh: true });
  await all;
  late.resolve();
  await amounts;
  expect(storedApp().creditCards).toMatchObject([{ paymentInfo: info }]);
});

test('a payment method that the bank is silent about holds the list for a few seconds only', async () => {
  jest.useFakeTimers();
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    if (!(this as unknown as Sent).url.endsWith('/payments')) return [card('A', 'APPROVED')];
    const { signal } = openCall({ isOrder: false, endsWithSession: true });
    return new Promise((_, fail) =>
      signal.addEventListener('abort', () => fail(new ServiceError(undefined))),
    );
  });
  const cards = load();
  await jest.advanceTimersByTimeAsync(PATIENCE_MS);
  expect((await cards).map(({ paymentInfo }) => paymentInfo)).toEqual([undefined]);
  jest.useRealTimers();
});

test('a card that isn’t active yet has no amounts, whatever the bank sends', async () => {
  const detail = {
    mask: '*1234',
    dueDate: '2026-01-10',
    totalToPay: { value: 900 },
    totalsToPay: [{ value: 10, currency: 'USD' }],
  };
  bankWith([card('A', 'APPROVED', { detail }), card('B', 'PENDING_ACTIVATION', { detail })]);
  const [active, coming] = await load();
  expect(active?.detail).toMatchObject({
    dueDate: '2026-01-10',
    totalToPay: { value: 900, currency: '$' },
    totalsToPay: { ars: { value: 0, currency: '$' }, usd: { value: 10, currency: 'u$s' } },
  });
  expect(coming?.detail).toMatchObject({
    mask: '*1234',
    dueDate: undefined,
    totalToPay: { value: 0, currency: '$' },
    totalsToPay: { ars: { value: 0, currency: '$' }, usd: { value: 0, currency: 'u$s' } },
  });
});

test('a card is listed even if the bank leaves out parts of it', async () => {
  const detail = { totalsToPay: [{ currency: 'USD' }, { value: 900 }], minimumToPay: { currency: 'ARS' } };
  bankWith([
    card('A', 'APPROVED', { limits: [{}, { amount: { value: 5 } }], detail }),
    card('B', 'APPROVED'),
  ]);
  const [poor, poorest] = await load();
  expect(poor?.limits.map(({ amount }) => amount.value)).toEqual([undefined, 5]);
  expect(poorest?.limits).toEqual([]);
  for (const each of [poor, poorest])
    expect(each?.detail).toMatchObject({
      totalsToPay: { ars: { value: 0, currency: '$' }, usd: { value: 0, currency: 'u$s' } },
      minimumToPay: { value: 0, currency: '$' },
    });
});

describe('an activation on this device', () => {
  const mine = JSON.stringify({ cached: true, user: '20301234563' });
  const others = JSON.stringify({ cached: true, user: '27999999999' });

  test.each([
    ['shows until the bank reports it', 'PENDING_ACTIVATION', mine, true, mine],
    ['is forgotten once the bank reports it', 'APPROVED', mine, false, null],
    ['doesn’t show to another customer, but is kept', 'PENDING_ACTIVATION', others, false, others],
    ['is forgotten if its entry is damaged', 'PENDING_ACTIVATION', '{"cached":', false, null],
    ['doesn’t show without an entry', 'PENDING_ACTIVATION', null, false, null],
  ] as const)('%s', async (_, status, entry, isMarked, left) => {
    await storage.removeItem(CACHED_REQUEST_CREDIT_CARD);
    await storage.removeItem(CACHED_ACTIVATED_CREDIT_CARD);
    if (entry) await storage.setItem(CACHED_ACTIVATED_CREDIT_CARD, entry);
    bankWith([card('A', 'APPROVED'), card('B', status)]);
    const [first, second] = await load();
    expect([first?.cachedActivatedCard, second?.cachedActivatedCard]).toEqual([false, isMarked]);
    expect(await storage.getItem(CACHED_ACTIVATED_CREDIT_CARD)).toBe(left);
  });

  test.each([[['AVAILABLE']], [['APPROVED', 'APPROVED']]] as const)(
    'shows on the new card if the bank lists other cards, too: %j',
    async (others) => {
      await storage.setItem(CACHED_ACTIVATED_CREDIT_CARD, mine);
      bankWith([card('A', 'PENDING_ACTIVATION'), ...others.map((status) => card('B', status))]);
      expect(tokens((await load()).filter((each) => each.cachedActivatedCard))).toBe('A');
    },
  );

  test('is forgotten, like a request, once the bank lists no card', async () => {
    const keys = [CACHED_REQUEST_CREDIT_CARD, CACHED_ACTIVATED_CREDIT_CARD];
    for (const key of keys) await storage.setItem(key, mine);
    bankWith([]);
    await load();
    expect(await Promise.all(keys.map(storage.getItem))).toEqual([null, null]);
  });

  test('is told apart from a request, which shows on the offered card', async () => {
    await storage.setItem(CACHED_REQUEST_CREDIT_CARD, mine);
    bankWith([card('A', 'AVAILABLE'), card('B', 'INACTIVE')]);
    expect(tokens((await load()).filter((each) => each.cachedRequestCard))).toBe('A');
  });
});

test.each([
  ['credit card', CreditCardsService.annexesPrice],
  ['debit card', DebitCardService.tycPhysicConstitute],
])('an empty document of a %s is a failure, not a blank page', async (_, open) => {
  jest.spyOn(Request.prototype, 'execute').mockResolvedValue({ template: '' });
  await expect(open()).rejects.toThrow();
});
