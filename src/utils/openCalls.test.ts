import { briefly, openCall } from './openCalls';

test('a call counts as late from when it leaves the phone, which sends only five at a time', async () => {
  jest.useFakeTimers();
  const call = () => openCall({ isOrder: false, endsWithSession: true });
  const calls = await Promise.all(Array.from({ length: 6 }, () => briefly(async () => call(), 30_000)));
  const cancelled = () => calls.map(({ signal }) => signal.aborted);
  jest.advanceTimersByTime(20_000);
  calls[0]?.end();
  jest.advanceTimersByTime(20_000);
  expect(cancelled()).toEqual([false, true, true, true, true, false]);
  jest.advanceTimersByTime(10_000);
  expect(cancelled()).toEqual([false, true, true, true, true, true]);
  jest.useRealTimers();
});
