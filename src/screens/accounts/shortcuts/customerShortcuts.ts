// The customer's list between the bank and the store: loadShortcuts, waitForShortcuts, saveShortcuts, forgetNewMarks,
// enabledFirst.
import { getText } from '@/i18n/getText';
import { ShortcutsService } from '@/services/ShortcutsService';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { ShortcutsActions } from '@/store/shortcutsSlice';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { storeHolder } from '@/store/storeHolder';
import { whileSpinning } from '@/store/whileSpinning';

import { DefaultShortcuts } from './DefaultShortcuts';

const current = (): ShortcutItem[] => storeHolder.current?.getState().shortcuts.list ?? [];
const isCustomers = (list: ShortcutItem[]) => list.length > 0 && list !== DefaultShortcuts;

/** Brings the customer's list, once. Whether it is there: if not, others stand in its place until the next try. */
export async function loadShortcuts(): Promise<boolean> {
  if (isCustomers(current())) return true;
  try {
    ShortcutsActions.setShortcuts({ shortcuts: await ShortcutsService.getShortcuts() });
    return true;
  } catch {
    const came = isCustomers(current()); // with another call meanwhile
    if (!came) ShortcutsActions.setShortcuts({ shortcuts: DefaultShortcuts });
    return came;
  }
}

/** The same before the list is changed: the customer sees that it is on its way, or hears that it didn't come. */
export async function waitForShortcuts(): Promise<boolean> {
  if (isCustomers(current())) return true;
  const isThere = await whileSpinning(loadShortcuts());
  if (!isThere) showGenericError();
  return isThere;
}

/** Gives the bank the list as it is now. What can't be saved stays on the phone until the next login. */
export async function saveShortcuts(): Promise<void> {
  const subtitle = getText('shortcuts.savingActionsError');
  await ShortcutsService.saveShortcuts(current()).catch(() => showErrorSheet({ subtitle }));
}

/** What was new has been seen. */
export async function forgetNewMarks(): Promise<void> {
  const list = current();
  if (!list.some(({ enabled, newAction }) => enabled && newAction)) return;
  ShortcutsActions.setShortcuts({ shortcuts: list.map((item) => ({ ...item, newAction: false })) });
  await ShortcutsService.uncheckNewShortcut().catch(() => undefined); // marked once more after the next login
}

export const enabledFirst = (list: readonly ShortcutItem[]): ShortcutItem[] => [
  ...list.filter(({ enabled }) => enabled),
  ...list.filter(({ enabled }) => !enabled),
];
