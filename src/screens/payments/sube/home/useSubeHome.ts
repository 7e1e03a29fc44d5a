import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { SavingAccountService } from '@/services/SavingAccountService';
import { SubeService } from '@/services/SubeService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { Message } from '@/utils/message';
import { useAnswer } from '@/utils/useAnswer';

/** Past loads, saved cards and fresh balances, or the bank's word that none of it is offered now. */
export function useSubeHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: '',
    async ask() {
      const [{ flowStatusType, description }, loads, subes] = await Promise.all([
        FlowStatusService.isFlowEnabled(FlowTypes.SUBE),
        SubeService.getLoadedCards(),
        SubeService.getCards(),
        SavingAccountService.getSavingsAccount(), // the store keeps them
      ]);
      AppActions.setSubes({ subes });
      if (flowStatusType === 'DISABLED') {
        const { title, body } = noticeOf(description);
        Message.current?.show(title, body, leave, leave, true, getText('ok'));
      }
      return loads;
    },
    onFailure: showGenericError,
  });
  return { loads: answer, loading, askAgain };
}
