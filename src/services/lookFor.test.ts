import { ServiceError } from './http/ServiceError';
import { lookFor } from './lookFor';

const down = () => Promise.reject(new ServiceError(503));
const lost = () => Promise.reject(new ServiceError(0));
const missing = async () => false;

test.each([
  ['shows it', [missing, lost, async () => true], [1, 3, 6], true],
  ['doesn’t show it', [missing], [1, 3, 6, 10], undefined],
  ['is down', [down], [1, 10], undefined],
  ['goes down meanwhile', [missing, down, async () => true], [1, 3, 10], true],
])('the bank is asked for a lost order until its list %s', async (_, answers, times, found) => {
  jest.useFakeTimers();
  const start = Date.now();
  const asked: number[] = [];
  const looked = lookFor(() => {
    asked.push((Date.now() - start) / 1000);
    return (answers[asked.length - 1] ?? answers.at(-1) ?? missing)();
  });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await looked).toBe(found);
  expect(asked).toEqual(times);
  jest.useRealTimers();
});
