import { useState } from 'react';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { readBiometricLogin, turnOffBiometricLogin, turnOnBiometricLogin } from '@/services/biometricLogin';
import { showGenericError } from '@/store/showGenericError';
import { Logger } from '@/utils/Logger';
import { useAnswer } from '@/utils/useAnswer';

const record = (error: unknown) => Logger.log('biometricLogin', error);

/** The switch of the login by finger or face. */
export function useBiometricLogin() {
  const [switching, setSwitching] = useState(false);
  const { answer, loading, askAgain } = useAnswer({
    about: 'biometricLogin',
    ask: readBiometricLogin,
    onFailure: showGenericError,
  });

  async function toggle() {
    setSwitching(true);
    await turnOffBiometricLogin().catch(record);
    if (!answer?.active) {
      Analytics.track(Events.ACTIVA_HUELLA);
      await turnOnBiometricLogin().catch(showGenericError);
    }
    askAgain();
    setSwitching(false);
  }

  return { ...answer, loading: loading || switching, toggle };
}
