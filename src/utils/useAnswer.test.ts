import { act, renderHook } from '@testing-library/react-native';

import { noteReturn, orderEnded } from './bankNews';
import { PATIENCE_MS } from './inTime';
import { noop } from './noop';
import { page } from './testing/page';
import { stale, useAnswer } from './useAnswer';

type Asked = { about: string; version?: number; everyVisit?: boolean; isOptional?: boolean };

const endOrder = () => act(async () => orderEnded({ isUnsure: false }));

async function open(first: Asked, { wrapper, see } = page()) {
  const replies: { resolve: (answer: string) => void; reject: (error: Error) => void }[] = [];
  const onFirst = jest.fn();
  const onFailure = jest.fn();
  const ask = () => new Promise<string>((resolve, reject) => replies.push({ resolve, reject }));
  const { result, rerender, unmount } = await renderHook(
    (asked: Asked) => useAnswer({ ...asked, ask, onFirst, onFailure }),
    { initialProps: first, wrapper },
  );
  return {
    result,
    onFirst,
    onFailure,
    unmount,
    see,
    now: () => [result.current.answer, result.current.loading],
    change: (asked: Asked) => rerender(asked),
    answer: (index: number, text: string) => act(async () => replies[index]?.resolve(text)),
    fail: (index: number) => act(async () => replies[index]?.reject(new Error('down'))),
  };
}

test('only the answer to the current question is shown', async () => {
  const { now, change, answer } = await open({ about: 'March' });
  await change({ about: 'February' });
  await answer(0, 'of March');
  expect(now()).toEqual([undefined, true]);
  await answer(1, 'of February');
  expect(now()).toEqual(['of February', false]);
  await change({ about: 'January' });
  expect(now()).toEqual([undefined, true]);
});

test('a new version of a question keeps the old answer until the next one comes, also when it fails', async () => {
  const { now, change, answer, fail, onFailure } = await open({ about: 'pesos', version: 1 });
  await answer(0, 'first');
  await change({ about: 'pesos', version: 2 });
  expect(now()).toEqual(['first', true]);
  await fail(1);
  expect(now()).toEqual(['first', false]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('a refresh that fails is told where the old answer would pass for a new one', async () => {
  const tell = jest.spyOn(stale, 'tell').mockImplementation();
  const ask = jest.fn().mockResolvedValueOnce('old').mockRejectedValue(new Error('down'));
  const { result } = await renderHook(() => useAnswer({ ask }), { wrapper: page().wrapper });
  await act(async () => result.current.askAgain());
  expect(result.current.answer).toBe('old');
  expect(tell).toHaveBeenCalledTimes(1);
  await endOrder(); // drops the old answer, so that the page offers a retry
  expect(result.current.answer).toBeUndefined();
  expect(tell).toHaveBeenCalledTimes(1);
});

test('a failure after the page was left isn’t reported', async () => {
  const { unmount, fail, onFailure } = await open({ about: 'pesos' });
  await unmount();
  await fail(0);
  expect(onFailure).not.toHaveBeenCalled();
});

test('after an order the old answer stays only until the new one comes or fails', async () => {
  const { now, answer, fail, onFailure } = await open({ about: 'debt' });
  await answer(0, 'owed');
  await endOrder();
  expect(now()).toEqual(['owed', true]);
  await fail(1);
  expect(now()).toEqual([undefined, false]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('after its own order, a page that asks again and fails doesn’t show the old answer as the new one', async () => {
  const { result, now, answer, fail } = await open({ about: 'biometric login' });
  await answer(0, 'off');
  const { askAgain } = result.current; // as in a handler that waits for the order
  await endOrder();
  await act(async () => askAgain());
  await fail(2);
  expect(now()).toEqual([undefined, false]);
});

test('the open page shows an order that arrives late, and keeps its answer when a refresh fails', async () => {
  jest.useFakeTimers();
  const { now, answer, fail, onFailure } = await open({ about: 'debt' });
  await answer(0, 'owed');
  await act(async () => orderEnded({ isUnsure: true }));
  await answer(1, 'still owed');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await fail(2);
  expect(now()).toEqual(['still owed', false]);
  expect(onFailure).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(6000));
  await answer(3, 'paid');
  expect(now()).toEqual(['paid', false]);
  jest.useRealTimers();
});

test('an order that arrives late also shows if an earlier refresh hangs', async () => {
  jest.useFakeTimers();
  const { now, answer } = await open({ about: 'debt' });
  await act(async () => orderEnded({ isUnsure: true }));
  await answer(1, 'owed');
  for (const pause of [3000, 6000, 15_000]) await act(() => jest.advanceTimersByTimeAsync(pause));
  await answer(3, 'paid');
  expect(now()).toEqual(['paid', false]);
  jest.useRealTimers();
});

test('later refreshes for a lost order skip what no order changes, once it is loaded', async () => {
  jest.useFakeTimers();
  const ask = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('promotions');
  const { result } = await renderHook(() => useAnswer({ isFixed: true, ask }), { wrapper: page().wrapper });
  await act(async () => orderEnded({ isUnsure: true }));
  await act(() => jest.advanceTimersByTimeAsync(90_000));
  expect(result.current.answer).toBe('promotions');
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('prices that failed to refresh are asked for again when the customer returns from another app', async () => {
  const ask = jest.fn().mockResolvedValue('prices').mockResolvedValueOnce('old prices');
  const { result } = await renderHook(() => useAnswer({ isFixed: true, ask }), { wrapper: page().wrapper });
  ask.mockRejectedValueOnce(new Error('down'));
  await act(async () => result.current.askAgain());
  expect(result.current.hasFailed).toBe(true);
  await act(async () => noteReturn());
  expect(result.current).toMatchObject({ answer: 'prices', hasFailed: false });
});

test('after a return without signal, the next visit refreshes the page, but reports no failure', async () => {
  const { see, now, answer, fail, onFailure } = await open({ about: 'balance' });
  await answer(0, 'old');
  await act(async () => noteReturn());
  await fail(1);
  for (const request of [2, 3]) {
    await see(false);
    await see(true);
    expect(now()).toEqual(['old', false]);
    if (request === 2) await fail(request);
    else await answer(request, 'new');
  }
  expect(now()).toEqual(['new', false]);
  expect(onFailure).not.toHaveBeenCalled();
});

test('a page that failed loads again without a loader after a return from another app, and with one at the next visit', async () => {
  const { result, see, now, answer, fail } = await open({ about: 'balance' });
  await fail(0);
  await act(async () => noteReturn());
  expect(now()).toEqual([undefined, false]); // a loader would cover what else the customer does on the page
  await fail(1);
  await see(false);
  await act(async () => noteReturn());
  await see(true);
  expect(now()).toEqual([undefined, true]);
  await fail(2);
  await act(async () => result.current.askAgain());
  await answer(3, 'new');
  await see(false);
  await see(true);
  expect(now()).toEqual(['new', false]);
});

test('a retry that fails, or whose answer nobody saw, is repeated at the next visit', async () => {
  jest.useFakeTimers();
  const { result, see, onFirst, answer, fail } = await open({ about: 'balance' });
  await act(() => jest.advanceTimersByTimeAsync(2 * PATIENCE_MS));
  await act(async () => result.current.askAgain());
  await fail(0); // cancelled
  await fail(1);
  await see(false);
  await see(true);
  await answer(2, 'loaded');
  expect(onFirst).toHaveBeenLastCalledWith('loaded');

  await act(async () => result.current.askAgain());
  await see(false);
  await answer(3, 'unseen');
  await see(true);
  await answer(4, 'seen');
  expect(onFirst).toHaveBeenLastCalledWith('seen');
  jest.useRealTimers();
});

test('after a change, a page can ask again for what the phone stores later than the bank', async () => {
  const { result, now, answer, fail } = await open({ about: 'biometric login' });
  await answer(0, 'off');
  const { askAgain } = result.current;
  await endOrder();
  await act(async () => askAgain());
  await answer(1, 'still off');
  expect(now()).toEqual(['off', true]);
  await answer(2, 'on');
  expect(now()).toEqual(['on', false]);
  await act(async () => noteReturn()); // only refreshes in the background
  expect(now()).toEqual(['on', false]);
  await fail(3);
  expect(now()).toEqual(['on', false]);
});

describe('an optional answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const optional = { about: 'movements', isOptional: true };

  test('holds the page for a few seconds only, and still shows late', async () => {
    const { result, now, see, change, answer, fail, onFailure } = await open(optional);
    await wait(PATIENCE_MS - 1);
    expect(now()).toEqual([undefined, true]);
    await wait(1);
    expect(result.current).toMatchObject({ loading: false, hasFailed: true });
    await see(false);
    await see(true);
    expect(result.current).toMatchObject({ loading: false, hasFailed: true }); // nobody waits twice for the same call
    await answer(0, 'late');
    expect(now()).toEqual(['late', false]);

    await change({ ...optional, about: 'another account' });
    expect(now()).toEqual([undefined, true]);
    await wait(PATIENCE_MS);
    await fail(1);
    expect(onFailure).not.toHaveBeenCalled(); // a sheet would open over what the customer is doing by now
  });

  test('stays while a refresh hangs, and customers are told if that fails', async () => {
    const tell = jest.spyOn(stale, 'tell').mockImplementation();
    const hung = Promise.withResolvers<string>();
    const ask = jest.fn().mockResolvedValueOnce('old').mockReturnValue(hung.promise);
    const { result } = await renderHook(() => useAnswer({ ...optional, ask }), { wrapper: page().wrapper });
    await act(async () => result.current.askAgain());
    await wait(PATIENCE_MS);
    expect(result.current).toMatchObject({ answer: 'old', loading: false, hasFailed: false });
    await act(async () => hung.reject(new Error('down')));
    expect(tell).toHaveBeenCalledTimes(1);
  });

  test('doesn’t pass for a new one after an order', async () => {
    const { now, answer } = await open(optional);
    await answer(0, 'old');
    await endOrder();
    await wait(PATIENCE_MS - 1);
    expect(now()).toEqual(['old', true]);
    await wait(1);
    expect(now()).toEqual([undefined, false]);
    await answer(1, 'new');
    expect(now()).toEqual(['new', false]);
  });

  test('is awaited once more by impatient customers, and then asked for again', async () => {
    const { result, now, answer, fail, onFailure } = await open(optional);
    const retry = () => act(async () => result.current.askAgain());
    await wait(PATIENCE_MS + 1000);
    await retry();
    expect(now()).toEqual([undefined, true]);
    await answer(0, 'slow');
    expect(now()).toEqual(['slow', false]);

    await retry();
    await wait(2 * PATIENCE_MS);
    await retry();
    await fail(1); // cancelled
    expect(now()).toEqual(['slow', true]);
    await answer(2, 'new');
    expect(now()).toEqual(['new', false]);
    expect(onFailure).not.toHaveBeenCalled();

    await endOrder();
    await wait(1000);
    await retry();
    await answer(3, 'after the order');
    expect(now()).toEqual(['after the order', false]);
    await endOrder();
    await wait(PATIENCE_MS);
    await retry();
    await fail(4);
    expect(onFailure.mock.lastCall).toMatchObject([new Error('down'), { isFirst: true }]);
  });
});

test('a refresh that fails doesn’t end the wait for an earlier, slow answer', async () => {
  jest.useFakeTimers();
  const { result, now, see, fail, onFailure } = await open({ about: 'debt' });
  await act(async () => orderEnded({ isUnsure: true }));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await fail(2);
  expect(now()).toEqual([undefined, true]);
  await fail(1);
  expect(result.current).toMatchObject({ loading: false, hasFailed: true });
  expect(onFailure).toHaveBeenCalledTimes(1);
  await see(false);
  await see(true);
  expect(now()).toEqual([undefined, true]);
  jest.useRealTimers();
});

test('an answer from before an order isn’t kept, even if the page is out of sight', async () => {
  const { wrapper, see } = page();
  let answer: (text: string) => void = noop;
  const keep = jest.fn();
  const ask = () =>
    new Promise<string>((resolve) => {
      answer = resolve;
    });
  await renderHook(() => useAnswer({ ask, keep }), { wrapper });

  await see(false);
  await endOrder();
  await act(async () => answer('without the new one'));
  expect(keep).not.toHaveBeenCalled();
  await see(true);
  await act(async () => answer('with it'));
  expect(keep.mock.calls).toEqual([['with it']]);
});

test('customers are told of an answer or a failure only once, unless they retry', async () => {
  const { result, onFirst, onFailure, answer, fail } = await open({ about: 'choice' });
  await fail(0);
  await endOrder();
  await fail(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
  await endOrder();
  await answer(2, 'none');
  await endOrder();
  await answer(3, 'still none');
  await endOrder();
  await fail(4);
  await endOrder();
  await answer(5, 'none after all');
  expect(onFirst.mock.calls).toEqual([['none']]);
  expect(onFailure).toHaveBeenCalledTimes(2); // what was there had gone
  await act(async () => result.current.askAgain());
  await answer(6, 'one');
  expect(onFirst).toHaveBeenLastCalledWith('one');
});

test.each([
  [false, ['closed']],
  [true, ['closed', 'closed again']],
])(
  'an answer that comes while the page is out of sight is reported at the next visit (at every visit: %s)',
  async (everyVisit, told) => {
    const { onFirst, answer, see } = await open({ about: 'flow', everyVisit });
    await see(false);
    await answer(0, 'open');
    expect(onFirst).not.toHaveBeenCalled();
    await see(true);
    await answer(1, 'closed');
    await see(false);
    await endOrder();
    await see(true);
    await answer(2, 'closed again');
    expect(onFirst.mock.calls.flat()).toEqual(told);
  },
);
