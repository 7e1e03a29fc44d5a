import { reloadAccounts } from '@/services/reloadAccounts';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { ConfirmScreenData, ConfirmScreenHandle, ConfirmScreenState } from './ConfirmScreen.types';

type Operation<Answer> = {
  /** Sends the order. Only a failure in here may be told as one. */
  send: (secondFactor: SecondFactorToken | null, entered: ConfirmScreenState) => Promise<Answer>;
  onRefused: (error: unknown, screen: ConfirmScreenHandle) => void;
  /** The bank has taken the order: tells the customer so. */
  onAccepted: (answer: Answer) => void;
  /** Says what is wrong with what was entered, and stops. */
  isReady?: (entered: ConfirmScreenState) => boolean;
};

/** What one confirmation does for an order that the second factor protects. What the bank has taken isn't sent again. */
export function bankOperation<Answer>({
  send,
  onRefused,
  onAccepted,
  isReady = () => true,
}: Operation<Answer>): Pick<ConfirmScreenData, 'withSecondFactor' | 'onPressAsyncBtn'> {
  let accepted: { answer: Answer } | undefined;
  return {
    withSecondFactor: true,
    async onPressAsyncBtn(secondFactor, entered, _params, screen) {
      if (secondFactor === undefined || !isReady(entered)) return;
      try {
        accepted ??= { answer: await send(secondFactor, entered) };
      } catch (error) {
        return onRefused(error, screen);
      }
      void reloadAccounts();
      onAccepted(accepted.answer);
    },
  };
}
