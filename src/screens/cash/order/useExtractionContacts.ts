import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CashExtractionService } from '@/services/CashExtractionService';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { AppActions } from '@/store/appSlice';
import { Message } from '@/utils/message';
import { useAnswer } from '@/utils/useAnswer';

const OFF = 'OFF';

/** Who may take out cash. While the bank has the feature switched off, the customer is told so and `leave` is called. */
export function useExtractionContacts(leave: () => void) {
  const { answer, loading, askAgain } = useAnswer({
    about: 'contacts',
    async ask() {
      const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(
        FlowTypes.CASH_EXTRACTIONS,
      );
      if (flowStatusType === 'ENABLED') return CashExtractionService.getBeneficiaries();
      const { title, body } = noticeOf(description);
      Message.current?.show(title, body || getText('information'), leave, leave, true, getText('ok'));
      return OFF;
    },
    onFailure: () => AppActions.showError({ errorModal: { show: true } }),
  });
  return {
    /** Nothing when they could not be loaded. */
    contacts: answer === OFF ? undefined : answer,
    isReady: !loading && answer !== OFF,
    askAgain,
  };
}
