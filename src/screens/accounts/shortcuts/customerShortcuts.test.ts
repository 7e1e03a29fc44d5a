import { Request } from '@/services/http/Request';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { storedShortcuts } from '@/store/shortcutsSlice';
import { startStore } from '@/store/startStore';

import { loadShortcuts, saveShortcuts } from './customerShortcuts';
import { DefaultShortcuts } from './DefaultShortcuts';

const own = ['pmc', 'transfers'].map(
  (actionType, index): ShortcutItem => ({
    positionIndex: 7 - index,
    actionType,
    description: actionType,
    imageUrl: '',
    enabled: true,
  }),
);
const bank = jest.spyOn(Request.prototype, 'execute');
const list = () => storedShortcuts().list;

beforeEach(() => void startStore());

test('after a failure the defaults are shown, and the next try loads the customer’s own, once', async () => {
  bank.mockRejectedValueOnce(new Error('down'));
  expect(await loadShortcuts()).toBe(false);
  expect(list()).toBe(DefaultShortcuts);

  bank.mockResolvedValueOnce(own);
  expect(await loadShortcuts()).toBe(true);
  expect(await loadShortcuts()).toBe(true);
  expect(list()).toEqual(own);
  expect(bank).toHaveBeenCalledTimes(2);
});

test('a late failure does not replace a list that has been loaded meanwhile', async () => {
  let fail = (_: Error) => {};
  bank.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  const late = loadShortcuts();
  bank.mockResolvedValueOnce(own);
  await loadShortcuts();
  fail(new Error('down'));
  expect(await late).toBe(true);
});

test('the shortcuts are saved in the order in which they are shown', async () => {
  bank.mockResolvedValueOnce(own).mockResolvedValueOnce(undefined);
  await loadShortcuts();
  await saveShortcuts();
  const { body } = bank.mock.contexts.at(-1) as unknown as { body: ShortcutItem[] };
  expect(body.map(({ actionType, positionIndex }) => [actionType, positionIndex])).toEqual([
    ['pmc', 0],
    ['transfers', 1],
  ]);
});
