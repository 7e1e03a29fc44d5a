import SessionStore from '@/store/SessionStore';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { carefulSender, LOST_ANSWER } from './carefulSender';
import { ServiceError } from './http/ServiceError';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('@/utils/showMessageInfo', () => ({ showMessageInfo: jest.fn() }));

type Fate = { status?: number; code?: string; arrivesAfter?: number };

let customer = 0;
beforeEach(() => {
  jest.useFakeTimers();
  customer += 1;
  SessionStore.user.token = `customer ${customer}`;
  jest.mocked(showMessageInfo).mockClear();
});
afterEach(() => jest.useRealTimers());

/** A bank that has paid 10 before. Each order meets its fate in turn. */
function bankWith(...fates: Fate[]) {
  const paid = [{ id: '1', amount: 10 }];
  const bank = { paid, isListDown: false, sent: 0 };
  const confirmation = () =>
    carefulSender<number, { id: string; amount: number }>({
      about: (amount) => ['payment', amount],
      async send(amount) {
        bank.sent += 1;
        const { status, code, arrivesAfter } = fates.shift() ?? { arrivesAfter: 0 };
        if (arrivesAfter !== undefined)
          setTimeout(() => paid.push({ id: String(paid.length + 1), amount }), arrivesAfter);
        if (status !== undefined) throw new ServiceError(status, code);
      },
      async list() {
        if (bank.isListDown) throw new ServiceError(500);
        return [...paid];
      },
      nameOf: ({ id }) => id,
      isSame: (known, amount) => known.amount === amount,
      refusals: ['NO_LIMIT'],
    });
  return { bank, confirmation };
}

/** What a press comes to, and how long the customer has waited for it. */
async function press(send: (amount: number) => Promise<unknown>, amount = 10) {
  const start = Date.now();
  const told = send(amount).then(
    () => 'done',
    ({ code, status }: ServiceError) => code || status,
  );
  await jest.runAllTimersAsync();
  return { told: await told, waited: Date.now() - start };
}

test.each<[string, Fate, unknown, number]>([
  ['a refusal is told as one', { status: 422 }, 422, 1],
  ['also one that comes as a breakdown', { status: 500, code: 'NO_LIMIT' }, 'NO_LIMIT', 1],
  ['what the bank finishes six seconds later is done', { status: 0, arrivesAfter: 6000 }, 'done', 2],
  ['what nobody can tell by then is no refusal', { status: 0, arrivesAfter: 15_000 }, LOST_ANSWER, 2],
  ['what never arrived neither', { status: 500 }, LOST_ANSWER, 1],
])('%s', async (_, fate, expected, paidInTheEnd) => {
  const { bank, confirmation } = bankWith(fate);
  const { told } = await press(confirmation());
  expect(told).toBe(expected);
  expect(bank.paid).toHaveLength(paidInTheEnd);
});

test('who confirms the same on a new page learns that it was done, and pays once', async () => {
  const { bank, confirmation } = bankWith({ status: 0, arrivesAfter: 15_000 });
  await press(confirmation());
  jest.advanceTimersByTime(3000);
  expect(await press(confirmation())).toMatchObject({ told: 'done' });
  expect(bank).toMatchObject({ sent: 1 });
  expect(showMessageInfo).toHaveBeenCalled();
  await press(confirmation()); // the same once more is meant
  expect(bank).toMatchObject({ sent: 2 });
});

test('what never arrived is sent again once it can’t come any more; anything else at once', async () => {
  const { bank, confirmation } = bankWith({ status: 0 });
  const first = confirmation();
  await press(first);
  expect((await press(confirmation(), 20)).waited).toBeLessThan(5000);
  expect(bank).toMatchObject({ sent: 2 });
  expect(await press(first)).toMatchObject({ told: 'done' });
  expect(bank).toMatchObject({ sent: 3 });
  expect(bank.paid.map(({ amount }) => amount)).toEqual([10, 20, 10]);
});

test('as long as the bank can’t be asked, nothing is sent again', async () => {
  const { bank, confirmation } = bankWith({ status: 0, arrivesAfter: 0 });
  const send = confirmation();
  await jest.runAllTimersAsync();
  bank.isListDown = true;
  expect(await press(send)).toMatchObject({ told: LOST_ANSWER });
  expect(await press(send)).toMatchObject({ told: LOST_ANSWER });
  bank.isListDown = false;
  expect(await press(send)).toMatchObject({ told: 'done' });
  expect(bank).toMatchObject({ sent: 1 });
});
