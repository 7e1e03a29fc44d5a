import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

import { useProviders } from '../useProviders';

/** Loads the saved numbers, the phone companies and past top-ups. A new number can be topped up without any of them. */
export function usePhoneHome({ leave }: { leave: () => void }) {
  // If the bank has switched top-ups off, shows the app's own text instead of the bank's.
  const isOpen = useFlowGate(FlowTypes.CHARGE_PHONE, () =>
    showMessageInfo('', getText('chargePhone.warningLabel'), leave),
  );
  const providers = useProviders();
  const saved = useUnlessLate(
    useAnswer({
      isOptional: true,
      ask: TelephonyRefillService.getContacts,
      keep: (servicePhoneContacts) => AppActions.setServicePhoneContacts({ servicePhoneContacts }),
    }),
  );
  const loads = useAnswer({ isOptional: true, ask: TelephonyRefillService.getLoads });
  return {
    saved,
    loads,
    loading: isOpen === undefined || [providers, saved, loads].some(({ loading }) => loading),
  };
}
