import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type { ShortcutItem } from './ShortcutsService.types';

const SHORTCUTS_URL = `${LUMONET_URL}api/v1/useractions`;

/** The quick operations that the bank keeps for the customer, in the customer's order. */
export const ShortcutsService = {
  getShortcuts: (): Promise<ShortcutItem[]> => HttpClient.get(SHORTCUTS_URL).list({ description: '' }),

  /** Replaces the whole list: shortcuts that are left out get deleted. */
  async saveShortcuts(list: readonly ShortcutItem[]): Promise<void> {
    const inOrder = list.map((shortcut, positionIndex) => ({ ...shortcut, positionIndex }));
    await HttpClient.put(SHORTCUTS_URL, inOrder).changesNothing().done();
  },

  /** Removes the marks of new shortcuts, once the customer has seen them. */
  async uncheckNewShortcut(): Promise<void> {
    await HttpClient.put(`${SHORTCUTS_URL}/uncheck-new-actions`).changesNothing().done();
  },
};
