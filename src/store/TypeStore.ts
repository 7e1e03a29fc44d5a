import type { AccountsSliceState } from './accountsSlice';
import type { AppSliceState } from './appSlice';
import type { ShortcutsSliceState } from './shortcutsSlice';

export type TypeStore = {
  accounts: AccountsSliceState;
  app: AppSliceState;
  shortcuts: ShortcutsSliceState;
};
