import { bankNews, onBankNews, orderEnded } from './bankNews';

test('pages look for the latest lost order, and no longer for each earlier one, too', async () => {
  jest.useFakeTimers();
  const start = Date.now();
  const looks: number[] = [];
  onBankNews(() => {
    if (bankNews().looks > looks.length) looks.push((Date.now() - start) / 1000);
  });
  orderEnded({ isUnsure: true });
  await jest.advanceTimersByTimeAsync(20_000);
  orderEnded({ isUnsure: true });
  await jest.advanceTimersByTimeAsync(200_000);
  expect(looks).toEqual([3, 9, 23, 29, 44, 110]);
  jest.useRealTimers();
});
