import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

/** The accounts are there since the login, unless that failed to bring them. */
const needsAccounts = () => !storeHolder.current?.getState().app.accounts.length;

async function loadLists() {
  const [phoneProviders, servicePhoneContacts, loads] = await Promise.all([
    TelephonyRefillService.getAvailableProviders(),
    TelephonyRefillService.getContacts(),
    TelephonyRefillService.getLoads(),
    needsAccounts() && SavingAccountService.getSavingsAccount(),
  ]);
  return { phoneProviders, servicePhoneContacts, loads };
}

/** The saved numbers, the companies and past top-ups. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  // In words of its own, whatever the bank's are.
  const isOpen = useFlowGate(FlowTypes.CHARGE_PHONE, () =>
    showMessageInfo('', getText('chargePhone.warningLabel'), leave),
  );
  const { answer, loading, askAgain } = useAnswer({
    about: 'phones',
    ask: loadLists,
    keep({ phoneProviders, servicePhoneContacts }) {
      AppActions.setPhoneProviders({ phoneProviders });
      AppActions.setServicePhoneContacts({ servicePhoneContacts });
    },
  });
  return {
    saved: answer?.servicePhoneContacts,
    loads: answer?.loads,
    loading: loading || isOpen === undefined,
    askAgain,
  };
}
