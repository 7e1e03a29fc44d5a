import { FlowTypes } from '@/constants/FlowTypes';
import { CashExtractionService } from '@/services/CashExtractionService';
import { isOffered } from '@/services/flowStatus/isOffered';
import { useAnswer } from '@/utils/useAnswer';

const OFF = 'OFF';

/** Who may take out cash. While the bank has the feature switched off, the customer is told so and `leave` is called. */
export function useExtractionContacts(leave: () => void) {
  const { answer, loading, askAgain } = useAnswer({
    about: 'contacts',
    ask: async () =>
      (await isOffered(FlowTypes.CASH_EXTRACTIONS, leave)) ? CashExtractionService.getBeneficiaries() : OFF,
  });
  return {
    /** Nothing when they could not be loaded. */
    contacts: answer === OFF ? undefined : answer,
    isReady: answer ? answer !== OFF : !loading,
    askAgain,
  };
}
