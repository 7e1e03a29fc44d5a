import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { storeHolder } from '@/store/storeHolder';
import { Message } from '@/utils/message';
import { useAnswer } from '@/utils/useAnswer';

/** The accounts are there since the login, unless that failed to bring them. */
const needsAccounts = () => !storeHolder.current?.getState().app.accounts.length;

/** The saved numbers, the companies and past top-ups: whenever the customer comes back, as they are by then. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: '',
    async ask() {
      const [{ flowStatusType }, phoneProviders, servicePhoneContacts, loads] = await Promise.all([
        FlowStatusService.isFlowEnabled(FlowTypes.CHARGE_PHONE),
        TelephonyRefillService.getAvailableProviders(),
        TelephonyRefillService.getContacts(),
        TelephonyRefillService.getLoads(),
        needsAccounts() && SavingAccountService.getSavingsAccount(),
      ]);
      AppActions.setPhoneProviders({ phoneProviders });
      AppActions.setServicePhoneContacts({ servicePhoneContacts });
      if (flowStatusType === 'DISABLED')
        Message.current?.show(getText('chargePhone.warningLabel'), '', leave, leave, true, getText('ok'));
      return loads;
    },
    onFailure: showGenericError,
  });
  return { loads: answer, loading, askAgain };
}
