import { act, renderHook } from '@testing-library/react-native';

import { PATIENCE_MS } from './inTime';
import { page } from './testing/page';
import { useAnswer } from './useAnswer';
import { useUnlessLate } from './useUnlessLate';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(first: { isCovered: boolean }) {
  const replies: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => replies.push(resolve));
  const { wrapper, see } = page();
  const { result, rerender } = await renderHook(
    ({ isCovered }: { isCovered: boolean }) => useUnlessLate(useAnswer({ isOptional: true, ask }), isCovered),
    { wrapper, initialProps: first },
  );
  return {
    see,
    rerender,
    now: () => [result.current.answer, result.current.loading, result.current.hasFailed],
    pass: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    answer: (index: number, text: string) => act(async () => replies[index]?.(text)),
    retry: () => act(async () => result.current.askAgain()),
  };
}

test('an answer that comes late moves nothing on the page until the customer retries or comes back', async () => {
  const { now, pass, answer, retry, see } = await open({ isCovered: false });
  await pass(PATIENCE_MS);
  await answer(0, 'late');
  expect(now()).toEqual([undefined, false, true]);
  await retry();
  expect(now()).toEqual(['late', true, false]);
  await answer(1, 'new');
  expect(now()).toEqual(['new', false, false]);

  await retry();
  await see(false);
  await see(true);
  expect(now()[0]).toBe('new');
});

test('an answer isn’t late while the page is still covered', async () => {
  const { now, pass, answer, rerender } = await open({ isCovered: true });
  await pass(PATIENCE_MS);
  await answer(0, 'in time');
  await rerender({ isCovered: false });
  expect(now()).toEqual(['in time', false, false]);
});
