import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { ConfirmScreenData, ConfirmScreenHandle, ConfirmScreenState } from './ConfirmScreen.types';
import { orderOnce } from './orderOnce';

type Operation<Answer> = {
  /** Off for what the bank takes without a code; `send` then gets null. */
  withSecondFactor?: boolean;
  /** Says what is wrong with what was entered, and stops. */
  isReady?: (entered: ConfirmScreenState) => boolean;
  /** As in `orderOnce`, which says what the three owe the customer. */
  send: (secondFactor: SecondFactorToken | null, entered: ConfirmScreenState) => Promise<Answer>;
  onRefused: (error: unknown, screen: ConfirmScreenHandle) => unknown;
  onAccepted: (answer: Answer) => unknown;
  adviceWhenLost?: string;
};

/** The part of a `ConfirmScreen`'s data that sends the order to the bank: `{details, ...bankOperation({...})}`. */
export function bankOperation<Answer>({
  withSecondFactor = true,
  isReady = () => true,
  send,
  onRefused,
  ...ends
}: Operation<Answer>): Pick<ConfirmScreenData, 'withSecondFactor' | 'onPressAsyncBtn'> {
  type Confirmed = {
    secondFactor: SecondFactorToken | null;
    entered: ConfirmScreenState;
    screen: ConfirmScreenHandle;
  };
  const order = orderOnce({
    send: ({ secondFactor, entered }: Confirmed) => send(secondFactor, entered),
    onRefused: (error, { screen }) => onRefused(error, screen),
    ...ends,
  });
  return {
    withSecondFactor,
    async onPressAsyncBtn(secondFactor = null, entered, _params, screen) {
      if (isReady(entered)) await order({ secondFactor, entered, screen });
    },
  };
}
