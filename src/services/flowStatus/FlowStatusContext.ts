import { createContext } from 'react';

import type { FlowType } from '@/constants/FlowTypes';

export type FlowStatusContextValue = {
  /** Runs one of the two actions once the bank has answered. A feature that is off also shows its notice. */
  checkFlowStatusAndExecute: (
    flowType: FlowType,
    whenEnabled?: () => void,
    whenDisabled?: () => void,
  ) => Promise<void>;
  flowStatusLoading: boolean;
};

export const FlowStatusContext = createContext<FlowStatusContextValue>({
  checkFlowStatusAndExecute: async () => undefined,
  flowStatusLoading: false,
});
