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

/** The accounts are there since the login, unless that failed to bring them. */
const needsAccounts = () => !storeHolder.current?.getState().app.accounts.length;

async function askProviders(): Promise<PhoneProvider[]> {
  if (needsAccounts()) await SavingAccountService.getSavingsAccount();
  return TelephonyRefillService.getAvailableProviders();
}

/** The saved numbers, the companies and past top-ups. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  // In words of its own, whatever the bank's are.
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
    /** Without the companies there is nothing to be topped up. */
    retry: providers.answer || providers.loading ? undefined : providers.askAgain,
  };
}
