import type { ShortcutItem } from '@/services/ShortcutsService.types';

import { generateChillout } from './generateChillout';
import { mapDispatchableActions } from './mapDispatchableActions';
import { storeHolder } from './storeHolder';

export type ShortcutsSliceState = { thunderModal: { show: boolean }; list: ShortcutItem[] };

/** The customer must keep at least this many shortcuts, or the sheet would look empty. */
const LEAST_ENABLED = 3;

const initialState: ShortcutsSliceState = { thunderModal: { show: false }, list: [] };

const { reducer, actions } = generateChillout(
  {
    showThunder: (_: ShortcutsSliceState, { thunderModal }: Pick<ShortcutsSliceState, 'thunderModal'>) => ({
      thunderModal,
    }),
    setShortcuts: (_: ShortcutsSliceState, { shortcuts }: { shortcuts: ShortcutItem[] }) => ({
      list: shortcuts,
    }),
    setShortcutEnabled: (
      { list }: ShortcutsSliceState,
      { positionIndex, enabled }: Pick<ShortcutItem, 'positionIndex' | 'enabled'>,
    ) => {
      const on = list.filter((shortcut) => shortcut.enabled === true).length;
      if (!enabled && on <= LEAST_ENABLED) return undefined;
      return {
        list: list.map((shortcut) =>
          shortcut.positionIndex === positionIndex ? { ...shortcut, enabled } : shortcut,
        ),
      };
    },
    forgetCustomer: () => initialState,
  },
  initialState,
);

export const shortcutsReducer = reducer;
export const ShortcutsActions = mapDispatchableActions(actions);

/** Like `storedApp`. */
export const storedShortcuts = (): ShortcutsSliceState =>
  storeHolder.current?.getState().shortcuts ?? initialState;
