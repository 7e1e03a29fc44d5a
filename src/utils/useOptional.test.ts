import { act, renderHook } from '@testing-library/react-native';

import { PATIENCE_MS } from './inTime';
import { page } from './testing/page';
import { useAnswer } from './useAnswer';
import { useOptional } from './useOptional';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open() {
  const replies: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => replies.push(resolve));
  const { wrapper, see } = page();
  const { result, rerender } = await renderHook(
    ({ about }: { about: string }) => useOptional(useAnswer({ about, ask })),
    { wrapper, initialProps: { about: 'day' } },
  );
  const now = () => [result.current.answer, result.current.loading, result.current.hasFailed];
  return { result, replies, now, see, change: (about: string) => rerender({ about }) };
}

test('a page waits only a few seconds for what it can do without, also after a retry, and still shows it late', async () => {
  const { result, replies, now } = await open();
  await pass(PATIENCE_MS - 1);
  expect(now()).toEqual([undefined, true, false]);
  await pass(1);
  expect(now()).toEqual([undefined, false, true]);
  await act(async () => result.current.askAgain());
  expect(replies).toHaveLength(2);
  expect(now()).toEqual([undefined, true, false]);
  await pass(PATIENCE_MS);
  expect(now()).toEqual([undefined, false, true]);
  await act(async () => replies[1]?.('a line'));
  expect(now()).toEqual(['a line', false, false]);
});

test('a refresh that hangs ends its loader, and keeps the old answer without calling it a failure', async () => {
  const { result, replies, now } = await open();
  await act(async () => replies[0]?.('a line'));
  await act(async () => result.current.refresh());
  expect(now()).toEqual(['a line', true, false]);
  await pass(PATIENCE_MS);
  expect(now()).toEqual(['a line', false, false]);
});

test('a customer who comes back to the page doesn’t wait for the same call again', async () => {
  const { now, see } = await open();
  await pass(PATIENCE_MS);
  await see(false);
  await see(true);
  expect(now()).toEqual([undefined, false, true]);
});

test('another question gets its own time, though the first one still hangs', async () => {
  const { now, change } = await open();
  await pass(PATIENCE_MS);
  await change('month');
  expect(now()).toEqual([undefined, true, false]);
  await pass(PATIENCE_MS);
  expect(now()).toEqual([undefined, false, true]);
});
