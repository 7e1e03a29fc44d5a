import { lastTaken } from '@/constants/storageKeys';
import * as appState from '@/platform/appState';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { ask } from '@/utils/ask';
import { ARRIVAL_MS } from '@/utils/bankNews';
import { likeOrder } from '@/utils/testing/likeOrder';
import { timeout } from '@/utils/wait';

import { CALLED_OFF, carefulSender, LOST_ANSWER } from './carefulSender';
import { ServiceError } from './http/ServiceError';
import { orders, reopenLatest } from './orderMarks';
import { orderKey } from './sentOrders';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('@/utils/ask', () => ({ ask: jest.fn() }));

type Fate = { status?: number; arrivesAfter?: number; answersAfter?: number };
const lost = { status: 0 };

let customer = 0;
beforeEach(() => {
  jest.useFakeTimers();
  customer += 1;
  SessionStore.user.dni = String(customer);
  jest.mocked(ask).mockReset();
});
afterEach(() => jest.useRealTimers());

/** A bank that has paid 10 before, and has no names for its payments in its answers. Each order meets its fate in turn. */
function bankWith(...fates: Fate[]) {
  const paid = [{ id: '1', amount: 10 }];
  const bank = { paid, isListDown: false, isListEmpty: false, listTakes: 0, sent: 0 };
  const confirmation = (tell?: () => Promise<string>, kind = 'payment', consent = {}) =>
    carefulSender<number, { id: string; amount: number }>({
      consent,
      ...(tell && { tell, isPending: (told) => told === 'pending' }),
      kind,
      send: likeOrder(async (amount) => {
        bank.sent += 1;
        const { status, arrivesAfter, answersAfter = 0 }: Fate = fates.shift() ?? { arrivesAfter: 0 };
        if (arrivesAfter !== undefined)
          setTimeout(() => paid.push({ id: String(paid.length + 1), amount }), arrivesAfter);
        if (answersAfter) await timeout(answersAfter);
        if (status !== undefined) throw new ServiceError(status);
      }),
      async list() {
        if (bank.listTakes) await timeout(bank.listTakes);
        if (bank.isListDown) throw new ServiceError(500);
        return bank.isListEmpty ? [] : [...paid];
      },
      idOf: ({ id }) => id,
      isSame: (known, amount) => known.amount === amount,
    });
  return { bank, confirmation };
}

/** Confirms an order. Returns "done", or the code or status of the failure. */
async function press(send: (amount: number) => Promise<unknown>, amount = 10) {
  const told = send(amount).then(
    () => 'done',
    ({ code, status }: ServiceError) => code || status,
  );
  await jest.runAllTimersAsync();
  return told;
}

test.each<[string, Fate, unknown, number]>([
  ['an order that the bank refuses throws the refusal', { status: 422 }, 422, 1],
  ['an order that arrives after six seconds counts as done', { ...lost, arrivesAfter: 6000 }, 'done', 2],
  [
    'an order that arrives after 15 s counts as unanswered',
    { ...lost, arrivesAfter: 15_000 },
    LOST_ANSWER,
    2,
  ],
  ['an order that never arrives after a server error counts as unanswered', { status: 500 }, LOST_ANSWER, 1],
])('%s', async (_, fate, expected, paidInTheEnd) => {
  const { bank, confirmation } = bankWith(fate);
  expect(await press(confirmation())).toBe(expected);
  expect(bank.paid).toHaveLength(paidInTheEnd);
});

test('an order that fails before its call is reported at once, and later orders ask nothing', async () => {
  const { bank, confirmation } = bankWith();
  const send = jest.fn().mockRejectedValue(new Error('A destination without a CBU'));
  const failing = carefulSender({
    kind: 'payment',
    send,
    list: async () => [],
    idOf: String,
    isSame: () => true,
  });
  await expect(failing(10)).rejects.toThrow('A destination without a CBU');
  expect(await press(confirmation())).toBe('done');
  expect(ask).not.toHaveBeenCalled();
  expect(bank.sent).toBe(1);
});

test('an order that arrived after all is reported without a second factor, and isn’t sent again', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 15_000 });
  const send = confirmation();
  await press(send);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await send.isWanted()).toBe('done');
  bank.isListDown = true; // an order that was found once isn't looked for again
  expect(await press(send)).toBe('done');
  expect(bank.sent).toBe(1);
  expect(ask).not.toHaveBeenCalled();
});

test('a customer who agreed to a second order is asked again once the first turns out to have arrived', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 30_000 });
  confirmation()(10).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(15_000);
  const next = confirmation();
  jest.mocked(ask).mockResolvedValueOnce(true).mockResolvedValue(false);
  expect(await next.isWanted()).toBe(true);
  await jest.advanceTimersByTimeAsync(20_000); // the customer types the code
  expect(await press(next)).toBe(CALLED_OFF);
  expect(bank.sent).toBe(1);
});

test('a payment asks only once, even if two earlier ones have arrived late', async () => {
  const { confirmation } = bankWith({ ...lost, arrivesAfter: 30_000 }, { ...lost, arrivesAfter: 20_000 });
  jest.mocked(ask).mockResolvedValue(true);
  confirmation()(10).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(12_000);
  await press(confirmation(), 20);
  expect(ask).toHaveBeenCalledTimes(1);
  const next = confirmation();
  await next.isWanted();
  await press(next, 30);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a confirmation asks before it repeats an order that may still arrive', async () => {
  const { bank, confirmation } = bankWith({ status: 540, answersAfter: 26_000, arrivesAfter: 80_000 });
  const send = confirmation();
  const first = send(10).catch(({ code }: ServiceError) => code);
  await jest.advanceTimersByTimeAsync(37_000);
  expect(await first).toBe(LOST_ANSWER);
  jest.mocked(ask).mockResolvedValue(false);
  expect(await press(send)).toBe(CALLED_OFF);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(await press(send)).toBe('done');
  expect(bank.sent).toBe(1);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('an order that the bank’s list lacks is sent again only after a question, since it may be listed late', async () => {
  const { bank, confirmation } = bankWith(lost);
  jest.mocked(ask).mockResolvedValue(true);
  const send = confirmation();
  await press(send);
  await jest.advanceTimersByTimeAsync(ARRIVAL_MS);
  expect(await press(send)).toBe('done');
  expect(bank.sent).toBe(2);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('an order with a pending result counts as unanswered until the result is known', async () => {
  const { bank, confirmation } = bankWith();
  const send = confirmation(jest.fn().mockResolvedValueOnce('pending').mockResolvedValue('paid'));
  expect(await press(send)).toBe('done');
  jest.mocked(ask).mockResolvedValue(false);
  expect(await press(confirmation())).toBe(CALLED_OFF);
  expect(await press(send)).toBe('done');
  expect(await press(confirmation())).toBe('done');
  expect(bank.sent).toBe(2);
});

test('an order that the bank lists some seconds late doesn’t pass for an equal one that got lost', async () => {
  const { confirmation } = bankWith({ arrivesAfter: 8000 }, lost);
  const first = confirmation()(10);
  await jest.advanceTimersByTimeAsync(1000);
  await first;
  expect(await press(confirmation())).toBe(LOST_ANSWER);
});

test('orders made in another window don’t pass for one that got lost here', async () => {
  const { bank, confirmation } = bankWith(lost);
  const send = confirmation();
  await jest.advanceTimersByTimeAsync(1000);
  bank.paid.push({ id: '2', amount: 10 }, { id: '3', amount: 10 });
  await storage.setItem(lastTaken(orderKey('payment')), `${Date.now()}`);
  expect(await press(send)).toBe(LOST_ANSWER);
});

test('an equal order that another window makes while this one hangs doesn’t pass for it', async () => {
  const { bank, confirmation } = bankWith({ ...lost, answersAfter: 120_000 });
  setTimeout(() => {
    bank.paid.push({ id: '2', amount: 10 });
    void storage.setItem(orderKey('payment'), String(Date.now())); // its own answer is still on the way
  }, 119_000);
  expect(await press(confirmation())).toBe(LOST_ANSWER);
});

test('an order from before a restart, listed minutes late, doesn’t pass for an equal one that got lost', async () => {
  const { bank, confirmation } = bankWith(lost);
  await storage.setItem(lastTaken(orderKey('payment')), `${Date.now() - 5 * 60_000}`);
  const send = confirmation();
  await jest.advanceTimersByTimeAsync(1000);
  setTimeout(() => bank.paid.push({ id: '2', amount: 10 }), 3000);
  expect(await press(send)).toBe(LOST_ANSWER);
});

test.each<[string, Fate, unknown]>([
  ['refused', { status: 422 }, 422],
  ['made', { arrivesAfter: 0 }, 'done'],
])('customers are asked about an unanswered order again after another was %s', async (_, fate, told) => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 15_000 }, fate);
  await press(confirmation());
  bank.isListDown = true; // the outcome stays unknown
  jest.mocked(ask).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await press(confirmation(), 20)).toBe(told);
  expect(await press(confirmation())).toBe(CALLED_OFF);
  expect(bank.sent).toBe(2);
});

test.each([
  ['sends nothing and asks again next time if the customer declines', false, CALLED_OFF, 1],
  ['sends another order and asks no more if the customer agrees', true, 'done', 3],
])('after a lost answer, another page asks before the code, and %s', async (_, yes, told, sent) => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 15_000 });
  await press(confirmation());
  jest.mocked(ask).mockResolvedValue(yes);
  const next = confirmation();
  expect(await next.isWanted()).toBe(yes);
  expect(ask).toHaveBeenCalledWith(
    expect.objectContaining({ text: expect.stringMatching(/el banco la recibió/) }),
  );
  expect(await press(next, 20)).toBe(told);
  expect(await press(confirmation(), 20)).toBe(told);
  expect(bank.sent).toBe(sent);
  expect(ask).toHaveBeenCalledTimes(yes ? 1 : 3);
});

test('customers aren’t asked about others’ orders, nor after a day', async () => {
  const { confirmation } = bankWith({ ...lost, arrivesAfter: 15_000 });
  await press(confirmation());
  SessionStore.user.dni += '0';
  expect(await press(confirmation(), 20)).toBe('done');
  SessionStore.user.dni = String(customer);
  jest.advanceTimersByTime(24 * 60 * 60_000);
  expect(await press(confirmation(), 20)).toBe('done');
  expect(ask).not.toHaveBeenCalled();
});

test('customers are asked about an unanswered order even hours later, but only until they make another', async () => {
  const { bank, confirmation } = bankWith(lost);
  await press(confirmation());
  await jest.advanceTimersByTimeAsync(5 * 60 * 60_000);
  jest.mocked(ask).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await press(confirmation())).toBe(CALLED_OFF);
  expect(await press(confirmation(), 20)).toBe('done');
  expect(await press(confirmation(), 30)).toBe('done');
  expect(ask).toHaveBeenCalledTimes(2);
  expect(bank.sent).toBe(3);
});

test('the customer is asked even if the app was restarted meanwhile', async () => {
  const { bank, confirmation } = bankWith(lost);
  await press(confirmation());
  const mark = await storage.getItem(orderKey('payment'));
  SessionStore.user.dni += '0'; // nothing sent by this run of the app is theirs
  await storage.setItem(orderKey('payment'), mark ?? '');
  jest.mocked(ask).mockResolvedValueOnce(false).mockResolvedValue(true);
  expect(await press(confirmation())).toBe(CALLED_OFF);
  expect(await press(confirmation())).toBe('done');
  expect(ask).toHaveBeenCalledTimes(2);
  expect(bank.sent).toBe(2);
});

test('after a restart, nobody is asked again about an order from hours ago that they have replaced', async () => {
  const { confirmation } = bankWith(lost);
  jest.mocked(ask).mockResolvedValue(true);
  await press(confirmation());
  await press(confirmation());
  await press(confirmation(undefined, 'another kind'));
  orders.clear();
  jest.advanceTimersByTime(3 * 60 * 60_000);
  expect(await press(confirmation(), 20)).toBe('done');
  expect(ask).toHaveBeenCalledTimes(1);
});

test('customers are asked about an order that ended just before the app broke down', async () => {
  const { bank, confirmation } = bankWith();
  await press(confirmation());
  reopenLatest();
  await press(confirmation());
  expect(ask).toHaveBeenCalledTimes(1);
  expect(bank.sent).toBe(1);
});

test('customers are asked about another window’s order until they have learnt its outcome there', async () => {
  const { confirmation } = bankWith();
  await storage.setItem(orderKey('payment'), String(Date.now()));
  jest.mocked(ask).mockResolvedValue(false);
  expect(await press(confirmation())).toBe(CALLED_OFF);
  await storage.removeItem(orderKey('payment'));
  expect(await press(confirmation())).toBe('done');
  expect(ask).toHaveBeenCalledTimes(1);
});

test('if only one of two equal orders has arrived, both stay unanswered', async () => {
  const { bank, confirmation } = bankWith(lost, { ...lost, arrivesAfter: 0 });
  const [first, second] = [confirmation(), confirmation()];
  jest.mocked(ask).mockResolvedValue(true);
  await jest.runAllTimersAsync();
  expect(await press(first)).toBe(LOST_ANSWER);
  expect(await press(second)).toBe(LOST_ANSWER); // of two equal orders, one has arrived
  expect(await press(first)).toBe('done'); // the customer was asked, and has sent it again
  expect(bank.sent).toBe(3);
});

test('while the bank’s list fails to load, an order is repeated only if the customer agrees', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 0 });
  const send = confirmation();
  await jest.runAllTimersAsync();
  bank.isListDown = true;
  expect(await press(send)).toBe(LOST_ANSWER);
  jest.mocked(ask).mockResolvedValue(false);
  expect(await press(send)).toBe(CALLED_OFF);
  bank.isListDown = false;
  expect(await press(send)).toBe('done');
  expect(bank.sent).toBe(1);
});

test('an empty list doesn’t show that an order never arrived', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 0 });
  const send = confirmation();
  await jest.runAllTimersAsync();
  bank.isListEmpty = true;
  expect(await press(send)).toBe(LOST_ANSWER);
  await jest.advanceTimersByTimeAsync(ARRIVAL_MS);
  jest.mocked(ask).mockResolvedValue(false);
  expect(await press(send)).toBe(CALLED_OFF);
  expect(bank.sent).toBe(1);
});

test('an old payment doesn’t pass for the new one once an empty list is filled again', async () => {
  const { bank, confirmation } = bankWith(lost);
  bank.paid.push({ id: '2', amount: 20 });
  bank.isListEmpty = true;
  await storage.setItem(lastTaken(orderKey('payment')), `${Date.now() - 31 * 86_400_000}`);
  setTimeout(() => {
    bank.isListEmpty = false;
  }, 500);
  expect(await press(confirmation())).toBe(LOST_ANSWER);
});

test('a new customer’s first payment is found', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 0 });
  bank.paid.length = 0;
  expect(await press(confirmation())).toBe('done');
  expect(bank.sent).toBe(1);
});

test('a payment is found in a list that has dropped the last one, from a month ago', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 0 });
  bank.paid.length = 0;
  await storage.setItem(lastTaken(orderKey('payment')), `${Date.now() - 31 * 86_400_000}`);
  expect(await press(confirmation())).toBe('done');
});

test('one payment can’t prove two equal orders of different kinds', async () => {
  const { confirmation } = bankWith({ ...lost, arrivesAfter: 0 }, lost);
  const [rent, nextRent] = [confirmation(undefined, 'run 1'), confirmation(undefined, 'run 2')];
  await jest.runAllTimersAsync();
  expect(await press(rent)).toBe('done');
  expect(await press(nextRent)).toBe(LOST_ANSWER);
});

test('the customer doesn’t wait for minutes when the bank’s list hangs', async () => {
  const { bank, confirmation } = bankWith({ ...lost, arrivesAfter: 0 });
  const send = confirmation();
  bank.listTakes = 120_000;
  const told = jest.fn();
  send(10).catch(told);
  await jest.advanceTimersByTimeAsync(45_000);
  expect(told).toHaveBeenCalledTimes(1);
  send(10).catch(told);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toHaveBeenCalledTimes(2);
  expect(bank.sent).toBe(1);
});

describe('while the app is in the background', () => {
  const AWAY_MS = 60 * 60_000;
  let comeBack: () => void;
  beforeEach(() => {
    SessionStore.user.token = 'session';
    const back = Promise.withResolvers<void>();
    comeBack = back.resolve;
    jest.spyOn(appState, 'isInBackground').mockReturnValue(true);
    jest.spyOn(appState, 'untilForeground').mockReturnValue(back.promise);
    jest.mocked(ask).mockResolvedValue(false);
  });
  afterEach(() => jest.restoreAllMocks());

  test('two orders of one confirmation are sent without a question', async () => {
    const { confirmation } = bankWith();
    const consent = {};
    expect(await press(confirmation(undefined, 'payment', consent))).toBe('done');
    expect(await press(confirmation(undefined, 'payment', consent), 20)).toBe('done');
  });

  test.each<[string, Fate, string, unknown]>([
    ['that the bank accepts isn’t asked about after a return', {}, 'session', 'done'],
    ['that the bank accepts is asked about if the session has ended', {}, 'next', CALLED_OFF],
    [
      'whose answer gets lost is asked about if the session has ended',
      { ...lost, arrivesAfter: 60_000 },
      'next',
      CALLED_OFF,
    ],
    [
      'that is still unanswered is asked about if the session has ended',
      { answersAfter: 2 * AWAY_MS },
      'next',
      CALLED_OFF,
    ],
  ])('an order %s', async (_, fate, token, told) => {
    const { confirmation } = bankWith({ arrivesAfter: 0, ...fate });
    void confirmation()(10).catch(() => undefined);
    await jest.advanceTimersByTimeAsync(AWAY_MS);
    SessionStore.user.token = token;
    comeBack();
    expect(await press(confirmation())).toBe(told);
  });
});
