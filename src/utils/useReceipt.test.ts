import { act, renderHook } from '@testing-library/react-native';

import { remove } from '@/platform/files';
import { showPdf } from '@/platform/pdf';
import { shareFile } from '@/platform/share';
import { show } from '@/platform/toast';

import { useReceipt } from './useReceipt';

jest.mock('@/platform/files', () => ({ remove: jest.fn(async () => {}) }));
jest.mock('@/platform/pdf', () => ({ showPdf: jest.fn(async () => {}) }));
jest.mock('@/platform/share', () => ({ shareFile: jest.fn(async () => {}) }));
jest.mock('@/platform/toast', () => ({ show: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

async function start(handleCreateReceipt: () => Promise<string>) {
  const { result: receipt, unmount } = await renderHook(() => useReceipt({ handleCreateReceipt }));
  return { receipt, unmount };
}

test('the same file is opened and shared until the footer closes', async () => {
  const create = jest.fn().mockResolvedValueOnce('').mockResolvedValue('a.pdf');
  const { receipt, unmount } = await start(create);
  await act(() => receipt.current.createReceipt()); // the bank had none yet
  await act(() => receipt.current.openReceipt());
  await act(() => receipt.current.shareReceipt());
  expect(create).toHaveBeenCalledTimes(2);
  expect(showPdf).toHaveBeenCalledWith('a.pdf');
  expect(shareFile).toHaveBeenCalledWith('a.pdf', 'Lumo');
  await unmount();
  expect(remove).toHaveBeenCalledWith('a.pdf');
});

test('a receipt that comes after the footer has closed is deleted', async () => {
  let arrive = (_path: string) => {};
  const { receipt, unmount } = await start(() => new Promise((resolve) => (arrive = resolve)));
  await act(async () => void receipt.current.createReceipt());
  expect(receipt.current.loading).toBe(true);
  await unmount();
  expect(remove).not.toHaveBeenCalled();
  await act(async () => arrive('late.pdf'));
  expect(remove).toHaveBeenCalledWith('late.pdf');
});

test('loading ends after every failure, and only a missing receipt is reported', async () => {
  const { receipt } = await start(
    jest.fn().mockResolvedValueOnce('').mockRejectedValueOnce(new Error('bank')).mockResolvedValue('a.pdf'),
  );
  await act(() => receipt.current.openReceipt());
  expect(show).toHaveBeenCalledWith('Error al obtener el comprobante', false);
  await act(() => receipt.current.openReceipt());
  jest.mocked(shareFile).mockRejectedValueOnce(new Error('cancelled'));
  await act(() => receipt.current.shareReceipt());
  expect(show).toHaveBeenCalledTimes(1);
  expect(receipt.current.loading).toBe(false);
});
