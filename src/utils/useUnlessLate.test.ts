import { act, renderHook } from '@testing-library/react-native';

import { askOptional } from './askOptional';
import { PATIENCE_MS } from './inTime';
import { page } from './testing/page';
import { useAnswer } from './useAnswer';
import { useUnlessLate } from './useUnlessLate';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an answer that comes late moves nothing on the page until the customer retries or comes back', async () => {
  const replies: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => replies.push(resolve));
  const { wrapper, see } = page();
  const { result } = await renderHook(() => useUnlessLate(useAnswer({ about: 'coins', ask })), { wrapper });
  const now = () => [result.current.answer, result.current.loading, result.current.hasFailed];
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  await pass(PATIENCE_MS);
  await act(async () => replies[0]?.('late'));
  expect(now()).toEqual([undefined, false, true]);
  await act(async () => result.current.askAgain());
  expect(result.current.loading).toBe(true);
  await pass(PATIENCE_MS);
  expect(now()).toEqual(['late', false, false]); // this call hangs, but the last answer is known
  await act(async () => replies[1]?.('new'));
  expect(now()).toEqual(['new', false, false]);

  await act(async () => result.current.askAgain());
  await see(false);
  await see(true);
  expect(result.current.answer).toBe('new');
});

test('a failure is only reported while the customer waits for the answer', async () => {
  const onFailure = jest.fn();
  const question = askOptional({ about: 'limits', ask: () => Promise.resolve(), onFailure });
  for (const ms of [PATIENCE_MS - 1, PATIENCE_MS]) {
    await question.ask();
    jest.advanceTimersByTime(ms);
    question.onFailure(new Error());
    expect(onFailure).toHaveBeenCalledTimes(1);
  }
});
