import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { ConfirmScreenData, ConfirmScreenHandle, ConfirmScreenState } from './ConfirmScreen.types';
import { type Asking, orderOnce } from './orderOnce';

type Operation<Answer> = Asking & {
  isReady?: ConfirmScreenData['isReady'];
  /** Off for what the bank takes without a code; `send` then gets null. */
  withSecondFactor?: boolean;
  /** As in `orderOnce`, which says what the three owe the customer. */
  send: (secondFactor: SecondFactorToken | null, entered: ConfirmScreenState) => Promise<Answer>;
  onRefused: (error: unknown, screen: ConfirmScreenHandle) => unknown;
  onWrongCode?: (error: unknown) => void;
  onAccepted: (answer: Answer) => unknown;
  place?: string;
};

/** The part of a `ConfirmScreen`'s data that sends the order to the bank: `{details, ...bankOperation({...})}`. */
export function bankOperation<Answer>({
  withSecondFactor = true,
  isReady = () => true,
  send,
  onRefused,
  ...ends
}: Operation<Answer>): Pick<
  ConfirmScreenData,
  'isReady' | 'isWanted' | 'withSecondFactor' | 'onPressAsyncBtn'
> {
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
    isReady,
    isWanted: order.isWanted,
    withSecondFactor,
    onPressAsyncBtn: (secondFactor = null, entered, _params, screen) =>
      order({ secondFactor, entered, screen }),
  };
}
