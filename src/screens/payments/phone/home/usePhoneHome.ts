import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the saved numbers, the phone companies and past top-ups. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  // If the bank has switched top-ups off, shows the app's own text instead of the bank's.
  const isOpen = useFlowGate(FlowTypes.CHARGE_PHONE, () =>
    showMessageInfo('', getText('chargePhone.warningLabel'), leave),
  );
  const providers = useAnswer({
    about: 'providers',
    lasts: true,
    ask: TelephonyRefillService.getAvailableProviders,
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
