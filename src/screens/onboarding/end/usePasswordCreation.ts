import { useNavigation } from '@react-navigation/native';

import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { sha512 } from '@/utils/hash';

import { clearOnboardingCache } from '../clearOnboardingCache';
import type { LinkedOpening } from '../OBStackParams';
import { showResolution } from './showResolution';

/** Has the bank make the applicant a customer, with a name and a password. */
export function usePasswordCreation({ onboardingId, token }: LinkedOpening) {
  const navigation = useNavigation();
  return {
    async createPassword(password: string) {
      const credentials = { username: SessionStore.onboarding.username, password: sha512(password) };
      if (onboardingId)
        return OnboardingService.createUser({ ...credentials, onboardingId, token: token ?? '' });
      await OnboardingService.setUserCredentials(credentials);
      await OnboardingService.onboard();
    },

    handleError(error: unknown) {
      if (ServiceError.from(error).status !== 422) return showGenericError();
      void clearOnboardingCache();
      showResolution(navigation, 'refused');
    },
  };
}
