import { FlowTypes } from '@/constants/FlowTypes';
import { CashExtractionService } from '@/services/CashExtractionService';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

/** Who may take out cash. While the bank has the feature switched off, the customer is told so and `leave` is called. */
export function useExtractionContacts(leave: () => void) {
  const isOpen = useFlowGate(FlowTypes.CASH_EXTRACTIONS, ({ title, body }) =>
    showMessageInfo(body, title, leave),
  );
  const { answer, loading, askAgain } = useAnswer({
    about: 'contacts',
    ask: CashExtractionService.getBeneficiaries,
  });
  return {
    /** Nothing when they could not be loaded. */
    contacts: answer,
    isReady: isOpen !== undefined && (answer !== undefined || !loading),
    askAgain,
  };
}
