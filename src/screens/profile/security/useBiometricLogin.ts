import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { readBiometricLogin, turnOffBiometricLogin, turnOnBiometricLogin } from '@/services/biometricLogin';
import { showGenericError } from '@/store/showGenericError';
import { Logger } from '@/utils/Logger';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

const record = (error: unknown) => Logger.log('biometricLogin', error);

/** Returns the state of the biometric login, and a function to switch it on or off. */
export function useBiometricLogin() {
  const { loading: switching, waitFor } = useLoading();
  const { answer, loading, askAgain } = useAnswer({
    about: 'biometricLogin',
    ask: readBiometricLogin,
    onFailure: showGenericError,
  });

  async function toggle() {
    await turnOffBiometricLogin().catch(record);
    if (!answer?.active) {
      Analytics.track(Events.ACTIVA_HUELLA);
      await turnOnBiometricLogin().catch(showGenericError);
    }
    askAgain();
  }

  return { ...answer, loading: loading || switching, toggle: () => void waitFor(toggle()) };
}
