import { renderHook } from '@testing-library/react-native';

import { askOptional } from './askOptional';
import { PATIENCE_MS } from './inTime';
import { page } from './testing/page';
import { useUnlessLate } from './useUnlessLate';

test('an answer that comes after the page has opened counts from the next loader or visit on', async () => {
  const { wrapper, see } = page();
  type Props = { answer?: string; isCovered: boolean };
  const { result, rerender } = await renderHook(
    ({ answer, isCovered }: Props) => useUnlessLate(answer, isCovered),
    { wrapper, initialProps: { isCovered: true } },
  );
  const shown = async (props: Props) => {
    await rerender(props);
    return result.current;
  };
  expect(await shown({ answer: 'in time', isCovered: false })).toBe('in time');
  expect(await shown({ answer: 'refreshed', isCovered: false })).toBe('refreshed');
  expect(await shown({ isCovered: false })).toBeUndefined();
  expect(await shown({ answer: 'late', isCovered: false })).toBeUndefined();
  expect(await shown({ answer: 'late', isCovered: true })).toBe('late');
  await shown({ isCovered: false });
  expect(await shown({ answer: 'late', isCovered: false })).toBeUndefined();
  await see(false);
  await see(true);
  expect(result.current).toBe('late');
});

test('a failure is only reported while the customer waits for the answer', async () => {
  jest.useFakeTimers();
  const onFailure = jest.fn();
  const question = askOptional({ about: 'limits', ask: () => Promise.resolve(), onFailure });
  for (const ms of [PATIENCE_MS - 1, PATIENCE_MS]) {
    await question.ask();
    jest.advanceTimersByTime(ms);
    question.onFailure(new Error());
    expect(onFailure).toHaveBeenCalledTimes(1);
  }
  jest.useRealTimers();
});
