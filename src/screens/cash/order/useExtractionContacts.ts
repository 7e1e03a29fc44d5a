import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CashExtractionService } from '@/services/CashExtractionService';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

/** Returns a notice with the bank's text, or a default, as its title. */
const plainNotice = (text: string) => ({
  title: text || getText('alertError.subtitle'),
  body: getText('information'),
});

/** Loads the contacts for whom cash can be ordered. If the bank has closed this service, says so and calls `leave`. */
export function useExtractionContacts(leave: () => void) {
  const isOpen = useFlowGate(
    FlowTypes.CASH_EXTRACTIONS,
    ({ title, body }) => showMessageInfo(body, title, leave),
    plainNotice,
  );
  // Late ones would replace the button to retry, and a press meant for it would choose who gets the cash.
  const { answer, loading, askAgain } = useUnlessLate(
    useAnswer({ isOptional: true, ask: CashExtractionService.getBeneficiaries }),
  );
  return {
    /** `undefined` if they could not be loaded in time. */
    contacts: answer,
    isReady: isOpen !== undefined && (answer !== undefined || !loading),
    askAgain,
  };
}
