import { act, renderHook } from '@testing-library/react-native';

import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';

import { useReceipts } from './useReceipts';

test('there are more receipts until the bank’s total is reached, even if it sends short pages', async () => {
  const results = [{ id: 1 }, { id: 2 }] as MepHistoryItem[];
  jest
    .spyOn(DollarMepService, 'getMepHistory')
    .mockImplementation(async ({ page }) => ({ results, page, totalItems: 4 }));
  const { result } = await renderHook(() => useReceipts('2026-01-01'));
  await act(async () => {});
  expect(result.current).toMatchObject({ rows: { length: 2 }, hasMore: true });
  await act(async () => result.current.askNext());
  expect(result.current).toMatchObject({ rows: { length: 4 }, hasMore: false });
});
