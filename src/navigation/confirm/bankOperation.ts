import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { ConfirmScreenData, ConfirmScreenHandle, ConfirmScreenState } from './ConfirmScreen.types';
import { orderOnce, type RepeatCheck } from './orderOnce';

type Operation<Answer> = RepeatCheck & {
  isReady?: ConfirmScreenData['isReady'];
  /** Whether the bank requires a second factor; if not, `send` receives `null`. Default: `true`. */
  withSecondFactor?: boolean;
  /** Sends the order. `orderOnce` describes this and the following functions. */
  send: (secondFactor: SecondFactorToken | null, entered: ConfirmScreenState) => Promise<Answer>;
  onRefused: (error: unknown, screen: ConfirmScreenHandle) => unknown;
  onWrongCode?: (error: unknown) => void;
  onAccepted: (answer: Answer) => unknown;
  place?: string;
};

/** Makes the part of a `ConfirmScreen`'s data that sends the order: `{ details, ...bankOperation({ … }) }`. */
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
