// Loads and saves the customer's shortcuts, which the store holds: loadShortcuts, waitForShortcuts, saveShortcuts,
// forgetNewMarks, enabledFirst.
import { getText } from '@/i18n/getText';
import { ShortcutsService } from '@/services/ShortcutsService';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { ShortcutsActions, storedShortcuts } from '@/store/shortcutsSlice';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { briefly } from '@/utils/openCalls';

import { DefaultShortcuts } from './DefaultShortcuts';

const current = () => storedShortcuts().list;
const isCustomers = (list: ShortcutItem[]) => list.length > 0 && list !== DefaultShortcuts;

/** Loads the customer's list, unless it is there already. Returns false if that fails: then the defaults are shown. */
export async function loadShortcuts(): Promise<boolean> {
  if (isCustomers(current())) return true;
  try {
    ShortcutsActions.setShortcuts({ shortcuts: await briefly(ShortcutsService.getShortcuts) });
    return true;
  } catch {
    const came = isCustomers(current()); // another call may have loaded the list
    if (!came) ShortcutsActions.setShortcuts({ shortcuts: DefaultShortcuts });
    return came;
  }
}

/** Loads the list before the customer edits it, with a spinner, and an error message if that fails. */
export async function waitForShortcuts(): Promise<boolean> {
  if (isCustomers(current())) return true;
  const isThere = await whileSpinning(loadShortcuts());
  if (!isThere) showGenericError();
  return isThere;
}

/** Saves the current list at the bank. If that fails, the changes stay in the app until the next login. */
export async function saveShortcuts(): Promise<void> {
  const subtitle = getText('shortcuts.savingActionsError');
  await ShortcutsService.saveShortcuts(current()).catch(() => showErrorSheet({ subtitle }));
}

/** Removes the marks of new shortcuts, because the customer has seen them. */
export async function forgetNewMarks(): Promise<void> {
  const list = current();
  if (!list.some(({ enabled, newAction }) => enabled && newAction)) return;
  ShortcutsActions.setShortcuts({ shortcuts: list.map((item) => ({ ...item, newAction: false })) });
  await ShortcutsService.uncheckNewShortcut().catch(() => undefined); // they are marked again after the next login
}

export const enabledFirst = (list: readonly ShortcutItem[]): ShortcutItem[] => [
  ...list.filter(({ enabled }) => enabled),
  ...list.filter(({ enabled }) => !enabled),
];
