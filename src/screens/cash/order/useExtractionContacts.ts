import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CashExtractionService } from '@/services/CashExtractionService';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { briefly } from '@/utils/openCalls';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useOptional } from '@/utils/useOptional';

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
  const { answer, loading, askAgain } = useOptional(
    useAnswer({ about: 'contacts', ask: () => briefly(CashExtractionService.getBeneficiaries) }),
  );
  return {
    /** `undefined` until they could be loaded. */
    contacts: answer,
    isReady: isOpen !== undefined && (answer !== undefined || !loading),
    askAgain,
  };
}
