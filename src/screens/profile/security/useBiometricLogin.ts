import { useState } from 'react';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { AppActions } from '@/store/appSlice';
import { Logger } from '@/utils/Logger';
import { useAnswer } from '@/utils/useAnswer';

import { readBiometricLogin, turnOffBiometricLogin, turnOnBiometricLogin } from './biometricLogin';

const showFailure = () => AppActions.showError({ errorModal: { show: true } });
const record = (error: unknown) => Logger.log('biometricLogin', error);

/** The switch of the login by finger or face. */
export function useBiometricLogin() {
  const [switching, setSwitching] = useState(false);
  const { answer, loading, askAgain } = useAnswer({
    about: 'biometricLogin',
    ask: readBiometricLogin,
    onFailure: showFailure,
  });

  async function toggle() {
    setSwitching(true);
    await turnOffBiometricLogin().catch(record);
    if (!answer?.active) {
      Analytics.track(Events.ACTIVA_HUELLA);
      await turnOnBiometricLogin().catch(showFailure);
    }
    askAgain();
    setSwitching(false);
  }

  return { ...answer, loading: loading || switching, toggle };
}
