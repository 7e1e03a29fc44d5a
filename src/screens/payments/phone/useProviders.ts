import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';
import { useOptional } from '@/utils/useOptional';

/** Loads the phone companies into the store, from where the sheet that offers them and the logos read them. */
export const useProviders = () =>
  useOptional(
    useAnswer({
      about: 'providers',
      lasts: true,
      ask: () => briefly(TelephonyRefillService.getAvailableProviders),
      keep: (phoneProviders) => AppActions.setPhoneProviders({ phoneProviders }),
    }),
  );
