import { act, fireEvent, screen } from '@testing-library/react-native';

import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { Receipts } from './Receipts';

const movement = (id: number, instrument: string) =>
  ({
    id,
    instrument,
    flow: 'DEBIT',
    amount: id,
    operation: { created: '2026-05-01' },
  }) as unknown as MepHistoryItem;

test('“Ver más” goes on to the next page with a row that fits the filter, and no further', async () => {
  startStore();
  const pages = ['AL30D', 'AL30', 'AL30', 'AL30D', 'AL30'];
  const ask = jest.spyOn(DollarMepService, 'getMepHistory').mockImplementation(async ({ page }) => ({
    results: [movement(page, pages[page - 1] ?? '')],
    page,
    totalItems: pages.length,
  }));
  const { setParams } = await renderScreen(Receipts);
  await act(async () => setParams.mock.lastCall[0].onPressFilter());
  await fireEvent.press(screen.getByText('AL30D'));
  await fireEvent.press(screen.getByTestId('ReceiptFilterForm.buttonSave'));
  expect(screen.getAllByTestId('MepMovementRow')).toHaveLength(1);

  await fireEvent.press(screen.getByTestId('Receipts.buttonMore'));
  await act(async () => {});
  expect(screen.getAllByTestId('MepMovementRow')).toHaveLength(2);
  expect(ask).toHaveBeenCalledTimes(4);
  await fireEvent.press(screen.getByTestId('Receipts.buttonMore'));
  await act(async () => {});
  expect(ask).toHaveBeenCalledTimes(5); // the last page
  expect(screen.queryByTestId('Receipts.buttonMore')).toBeNull();
});
