import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneProvider } from '@/services/TelephonyRefillService.types';
import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

/** Whether the accounts are missing, because they failed to load at login. */
const needsAccounts = () => !storeHolder.current?.getState().app.accounts.length;

async function askProviders(): Promise<PhoneProvider[]> {
  if (needsAccounts()) await SavingAccountService.getSavingsAccount();
  return TelephonyRefillService.getAvailableProviders();
}

/** Loads the saved numbers, the phone companies and past top-ups. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  // If the bank has switched top-ups off, shows the app's own text instead of the bank's.
  const isOpen = useFlowGate(FlowTypes.CHARGE_PHONE, () =>
    showMessageInfo('', getText('chargePhone.warningLabel'), leave),
  );
  const providers = useAnswer({
    about: 'providers',
    lasts: true,
    ask: askProviders,
    keep: (phoneProviders) => AppActions.setPhoneProviders({ phoneProviders }),
  });
  const saved = useAnswer({
    about: 'saved',
    ask: TelephonyRefillService.getContacts,
    keep: (servicePhoneContacts) => AppActions.setServicePhoneContacts({ servicePhoneContacts }),
  });
  const loads = useAnswer({ about: 'loads', ask: TelephonyRefillService.getLoads });
  return {
    saved,
    loads,
    loading: isOpen === undefined || [providers, saved, loads].some(({ loading }) => loading),
    /** Loads the phone companies again. Only present when that failed, because no top-up is possible without them. */
    retry: providers.answer || providers.loading ? undefined : providers.askAgain,
  };
}
