import { act, renderHook } from '@testing-library/react-native';

import { noteReturn, orderEnded } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';
import { page } from '@/utils/testing/page';

import { usePages } from './usePages';

const SIZE = 15;

/** A list of the bank whose pages arrive when the test says so. */
function history(total: number) {
  const requests: { page: number; arrive: () => Promise<void>; fail: () => Promise<void> }[] = [];
  const service = (page: number) =>
    new Promise<number[]>((resolve, reject) => {
      const first = (page - 1) * SIZE;
      const rows = Array.from(
        { length: Math.max(0, Math.min(SIZE, total - first)) },
        (_, row) => first + row,
      );
      requests.push({
        page,
        arrive: () => act(async () => resolve(rows)),
        fail: () => act(async () => reject(new Error('down'))),
      });
    });
  return { requests, service };
}

async function open(total: number) {
  const { requests, service } = history(total);
  const onFailure = jest.fn();
  const { result, unmount } = await renderHook(() => usePages(service, SIZE, undefined, onFailure));
  return {
    requests,
    list: result,
    onFailure,
    unmount,
    next: () => act(async () => result.current.askNext()),
  };
}

test('37 rows in pages of 15 make three requests', async () => {
  const { requests, list, next } = await open(37);
  for (const page of [1, 2, 3]) {
    expect(requests).toHaveLength(page);
    await next(); // while the page is on its way
    await requests.at(-1)?.arrive();
    await next();
  }
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 3]);
  expect(list.current.rows).toEqual([...Array(37).keys()]);
  expect(list.current.complete).toBe(true);
});

test('rows that move to the next page while customers scroll are shown once, even a whole page of them', async () => {
  const all = [...Array(40).keys()].map(String);
  const service = async (page: number) => all.slice((page - 1) * SIZE, page * SIZE);
  const { result } = await renderHook(() => usePages(service, SIZE, undefined, undefined, (row) => row));
  const known = [...all];
  all.unshift(...[...Array(SIZE).keys()].map((row) => `new ${row}`));
  while (!result.current.complete) await act(async () => result.current.askNext());
  expect(result.current.rows).toEqual(known);
});

test('a bank that always sends the same page isn’t asked for ever', async () => {
  const service = jest.fn(async () => [...Array(SIZE).keys()].map(String));
  const { result } = await renderHook(() => usePages(service, SIZE, undefined, undefined, (row) => row));
  await act(async () => result.current.askNext());
  expect(result.current).toMatchObject({ complete: true, rows: await service() });
});

test('a failed page is loaded again only when the customer asks for it', async () => {
  const { requests, list, next } = await open(20);
  await requests[0]?.arrive();
  await next();
  await requests[1]?.fail();
  await next();
  expect(requests).toHaveLength(2);
  expect(list.current).toMatchObject({ failed: true, fetching: false });
  expect(list.current.rows).toHaveLength(15);

  await act(async () => list.current.retry());
  await requests[2]?.arrive();
  expect(requests[2]?.page).toBe(2);
  expect(list.current.rows).toHaveLength(20);
});

test('a page that was requested before the list reloaded is dropped', async () => {
  const { requests, list, next } = await open(37);
  await requests[0]?.arrive();
  await next();
  await act(async () => list.current.restart());
  await requests[2]?.arrive();
  await requests[1]?.arrive();
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 1]);
  expect(list.current.rows).toEqual([...Array(15).keys()]);
});

test('a slow list is awaited once more by impatient customers, and then asked for again', async () => {
  jest.useFakeTimers();
  const { requests, list } = await open(20);
  for (const asked of [1, 2]) {
    await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
    await act(async () => list.current.restart());
    expect(requests).toHaveLength(asked);
  }
  jest.useRealTimers();
});

test('a list that was scrolled keeps its rows when the customer returns from another app', async () => {
  const { wrapper, see } = page();
  const service = async (number: number) => [...Array(SIZE).keys()].map((row) => number * SIZE + row);
  const { result } = await renderHook(() => usePages(service, SIZE), { wrapper });
  await act(async () => result.current.askNext());
  const { rows } = result.current;
  await act(async () => noteReturn());
  await see(false);
  await see(true);
  expect(result.current.rows).toEqual(rows);
});

test('a reload that fails is repeated at the next visit', async () => {
  const { wrapper, see } = page();
  const { requests, service } = history(20);
  const { result } = await renderHook(() => usePages(service, SIZE), { wrapper });
  await requests[0]?.arrive();
  await act(async () => result.current.restart());
  await requests[1]?.fail();
  await see(false);
  await see(true);
  await requests[2]?.arrive();
  expect(result.current.rows).toHaveLength(15);
});

test('a scrolled list keeps its rows once a retry has loaded it, and at a return during an order in doubt', async () => {
  jest.useFakeTimers();
  const { wrapper, see } = page();
  const { requests, service } = history(37);
  const { result } = await renderHook(() => usePages(service, SIZE), { wrapper });
  await requests[0]?.fail();
  await act(async () => result.current.retry());
  await requests[1]?.arrive();
  await act(async () => result.current.askNext());
  await requests[2]?.arrive();
  await see(false);
  await see(true);
  expect(result.current.rows).toHaveLength(30);

  await act(async () => orderEnded({ isUnsure: true }));
  await requests[3]?.arrive();
  await act(async () => result.current.askNext());
  await requests[4]?.arrive();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await act(async () => noteReturn());
  expect(result.current.rows).toHaveLength(30);
  jest.useRealTimers();
});

test('a slow reload after an order in doubt is not replaced by the next one', async () => {
  jest.useFakeTimers();
  const { requests, list } = await open(20);
  await act(async () => orderEnded({ isUnsure: true }));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await requests[2]?.fail();
  await requests[1]?.arrive();
  expect(list.current).toMatchObject({ fetching: false, rows: [...Array(15).keys()] });
  jest.useRealTimers();
});

test('a refresh in the background that hangs holds up neither later ones nor the next page', async () => {
  jest.useFakeTimers();
  const { requests, list, next } = await open(20);
  await act(async () => orderEnded({ isUnsure: true }));
  await requests[1]?.arrive();
  for (const pause of [3000, 6000]) await act(() => jest.advanceTimersByTimeAsync(pause));
  await next();
  await requests[4]?.arrive();
  expect(requests.map(({ page }) => page)).toEqual([1, 1, 1, 1, 2]);
  expect(list.current.rows).toHaveLength(20);
  jest.useRealTimers();
});

test('a list reports that it fails, and again after a retry, but not after an order, which would seem refused', async () => {
  const { requests, list, onFailure } = await open(20);
  await requests[0]?.fail();
  expect(onFailure).toHaveBeenCalledTimes(1);
  await act(async () => list.current.retry());
  await requests[1]?.fail();
  expect(onFailure).toHaveBeenCalledTimes(2);
  await act(async () => list.current.retry());
  await requests[2]?.arrive();
  await act(async () => orderEnded({ isUnsure: false }));
  await requests[3]?.fail();
  expect(list.current.failed).toBe(true);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
