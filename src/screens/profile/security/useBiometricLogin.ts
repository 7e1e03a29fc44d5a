import { Events } from '@/constants/Events';
import { isCancelled } from '@/platform/biometrics';
import { Analytics } from '@/services/Analytics';
import { readBiometricLogin, turnOffBiometricLogin, turnOnBiometricLogin } from '@/services/biometricLogin';
import { showGenericError } from '@/store/showGenericError';
import { currentPage } from '@/utils/currentPage';
import { Logger } from '@/utils/Logger';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

const record = (error: unknown) => Logger.log('biometricLogin', error);

/** Returns the state of the biometric login, and a function to switch it on or off. */
export function useBiometricLogin() {
  const { loading: switching, waitFor } = useLoading();
  const { answer, loading, askAgain } = useAnswer({ ask: readBiometricLogin, onFailure: showGenericError });

  async function toggle() {
    const asked = currentPage();
    await turnOffBiometricLogin().catch(record);
    // That may take the bank a while. On another page, nobody would expect the system to ask for a finger.
    if (!answer?.active && currentPage() === asked) {
      Analytics.track(Events.ACTIVA_HUELLA);
      await turnOnBiometricLogin().catch((error) => isCancelled(error) || showGenericError());
    }
    askAgain();
  }

  return { ...answer, loading: loading || switching, toggle: () => void waitFor(toggle()) };
}
