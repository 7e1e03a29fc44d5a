import { generateChillout } from './generateChillout';
import { mapDispatchableActions } from './mapDispatchableActions';

export type AccountsSliceState = { accounts: unknown[]; movements: unknown[] };

const { reducer, actions } = generateChillout(
  {
    setAccounts: (_: AccountsSliceState, { accounts }: { accounts: unknown[] }) => ({ accounts }),
    setMovements: (_: AccountsSliceState, { movements }: { movements: unknown[] }) => ({ movements }),
  },
  { accounts: [], movements: [] } as AccountsSliceState,
);

export const accountsReducer = reducer;
/** Unused by the screens: the accounts they show live in the `app` slice. */
export const AccountsActions = mapDispatchableActions(actions);
