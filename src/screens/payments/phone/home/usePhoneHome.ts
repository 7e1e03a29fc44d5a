import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { storeHolder } from '@/store/storeHolder';
import { useAnswer } from '@/utils/useAnswer';

import { loadOpenFlow } from '../../loadOpenFlow';

/** The accounts are there since the login, unless that failed to bring them. */
const needsAccounts = () => !storeHolder.current?.getState().app.accounts.length;

async function loadLists() {
  const [phoneProviders, servicePhoneContacts, loads] = await Promise.all([
    TelephonyRefillService.getAvailableProviders(),
    TelephonyRefillService.getContacts(),
    TelephonyRefillService.getLoads(),
    needsAccounts() && SavingAccountService.getSavingsAccount(),
  ]);
  AppActions.setPhoneProviders({ phoneProviders });
  AppActions.setServicePhoneContacts({ servicePhoneContacts });
  return loads;
}

const closed = () => ({ title: getText('chargePhone.warningLabel') });

/** The saved numbers, the companies and past top-ups: whenever the customer comes back, as they are by then. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: '',
    ask: () => loadOpenFlow({ type: FlowTypes.CHARGE_PHONE, noticeOf: closed, leave }, loadLists()),
    onFailure: showGenericError,
  });
  return { loads: answer, loading, askAgain };
}
