import type { AppSliceState } from './appSlice';
import type { ShortcutsSliceState } from './shortcutsSlice';

export type TypeStore = {
  app: AppSliceState;
  shortcuts: ShortcutsSliceState;
};
