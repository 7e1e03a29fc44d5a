import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the phone companies into the store, from where the sheet that offers them and the logos read them. */
export const useProviders = () =>
  useAnswer({
    isOptional: true,
    lasts: true,
    ask: TelephonyRefillService.getAvailableProviders,
    keep: (phoneProviders) => AppActions.setPhoneProviders({ phoneProviders }),
  });
