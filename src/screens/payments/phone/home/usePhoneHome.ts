import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { loadOpenFlow } from '@/services/flowStatus/loadOpenFlow';
import { whyClosed } from '@/services/flowStatus/whyClosed';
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

/** In words of its own when not, whatever the bank's are. */
async function isOpen(leave: () => void): Promise<boolean> {
  const notice = await whyClosed(FlowTypes.CHARGE_PHONE);
  if (notice) showMessageInfo('', getText('chargePhone.warningLabel'), leave);
  return !notice;
}

/** The saved numbers, the companies and past top-ups. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: 'phones',
    everyVisit: true, // top-ups can be switched off meanwhile
    ask: () => loadOpenFlow(isOpen(leave), loadLists()),
    keep(lists) {
      if (!lists) return;
      AppActions.setPhoneProviders({ phoneProviders: lists.phoneProviders });
      AppActions.setServicePhoneContacts({ servicePhoneContacts: lists.servicePhoneContacts });
    },
  });
  return { saved: answer?.servicePhoneContacts, loads: answer?.loads, loading, askAgain };
}
