import { StackActions, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { loginEvents } from '@/constants/loginEvents';
import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { bringFeature } from '@/navigation/lateFeatures';
import { createSignature, keysExist } from '@/platform/biometrics';
import { crashReports } from '@/platform/crashReports';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import type { LoginCredentials } from '@/services/AuthService.types';
import { forgetBiometry } from '@/services/forgetBiometry';
import { awaitedLogin } from '@/services/session/awaitedLogin';
import { AppActions } from '@/store/appSlice';
import SessionStore, { saveSha512 } from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';
import { useOneAtATime } from '@/utils/useOneAtATime';

import type { ShowNotice } from '../LoginNotice';
import { loginFailure } from '../loginFailure';
import type { LoginGate } from './useLoginGate';

type Inputs = {
  saveUserName: boolean;
  showNotice: ShowNotice;
  /** Called when login by biometry no longer works. */
  onBiometryLost: () => void;
  /** Tells whether a login may start: see `useLoginGate`. */
  askGate: () => Promise<LoginGate>;
};

/** Logs the customer in and opens the home, or explains the failure. An animation covers the screen meanwhile. */
export function useLoginService({ saveUserName, showNotice, onBiometryLost, askGate }: Inputs) {
  const navigation = useNavigation();
  const { running: loading, runAlone } = useOneAtATime();
  // Hides the animation when the home replaces the login, not earlier: the login would show again for a moment.
  useLayoutEffect(() => () => void AppActions.hideVideoLoader(), []);

  /** Ends login by biometry: a key that the bank or the phone no longer knows would always be refused. */
  function endBiometry() {
    forgetBiometry().catch(noop);
    onBiometryLost();
    const title = getText('login.errors.biometryLost.title');
    const subtitle = getText('login.errors.biometryLost.subtitle');
    showErrorSheet({ title, subtitle, onPressButton: noop });
  }

  function explain(error: unknown, isBySignature: boolean) {
    const recoverPassword = () => navigation.navigate('LoginStack', { screen: 'ForgotPasswordStep1Screen' });
    const { shown, event, needsNewPassword } = loginFailure(error, recoverPassword);
    if (needsNewPassword) {
      SessionStore.sha512 = 'ENABLED';
      saveSha512().catch(noop);
    }
    if (event === loginEvents.LOGIN_FAIL_OTROS) crashReports.recordError('Service Error: Login');
    if (event) Analytics.track(event);
    if (isBySignature && event === loginEvents.LOGIN_FAIL_INCORRECTO) return endBiometry();
    if (typeof shown === 'string') showNotice(shown);
    else showErrorSheet(shown);
  }

  /** Logs in and loads the home. Resolves to false if that fails, after explaining why. */
  async function open(credentials: LoginCredentials, isAwaited: () => boolean, remembered?: string) {
    if ((await askGate()) === 'closed') return false;
    const { user } = SessionStore; // replaced once the bank accepts the login
    try {
      const { logIn } = await import('../logIn');
      if (!isAwaited()) return false;
      await logIn(credentials, { isAwaited, remembered });
      await bringFeature('HomeStack');
      return true;
    } catch (error) {
      const isRefused = SessionStore.user === user; // and no later step has failed
      if (isAwaited()) explain(error, isRefused && credentials.signature !== undefined);
      return false;
    }
  }

  const enter = (credentials: LoginCredentials, isAwaited: () => boolean, remembered?: string) =>
    runAlone(async () => {
      AppActions.showVideoLoader();
      const isReady = await open(credentials, isAwaited, remembered);
      if (!isAwaited()) return; // a new login page may have replaced this one
      if (!isReady) return void AppActions.hideVideoLoader();
      Analytics.track(loginEvents.LOGIN_SUCCESSFUL);
      navigation.dispatch(StackActions.replace('HomeStack'));
    });

  return {
    loading,

    handleNonBiometricLogin: (userName: string, password: string) =>
      enter({ userName, password }, awaitedLogin(), saveUserName ? userName : ''),

    async handleBiometricLogin() {
      const isAwaited = awaitedLogin();
      const userName = await storage.getItem(biometricUserNameKey).catch(() => null);
      if (!userName) return;
      const proof = await createSignature(userName, getText('login.logIn'));
      if (!isAwaited()) return;
      if (proof.success) await enter({ userName, signature: proof.signature }, isAwaited);
      else if (!(await keysExist())) endBiometry();
    },
  };
}
