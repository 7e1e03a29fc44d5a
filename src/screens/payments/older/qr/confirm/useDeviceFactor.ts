import { useRef, useState } from 'react';

import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { TwoFA, type TwoFAType } from '@/services/TwoFA';
import { timeout } from '@/utils/wait';

import { registerSecurePhone } from './registerSecurePhone';

/** For how long the customer sees the message that the phone's check is on. */
const READ_MS = 2500;

/** Calls `onPassed` once the phone has verified its owner, e.g. by fingerprint. Offers to turn that on if it is off. */
export function useDeviceFactor(onPassed: () => void) {
  const secondFactor = useRef<SecondFactorModalHandle>(null);
  const [type, setType] = useState<TwoFAType>('FINGER_PRINT');
  const [step, setStep] = useState<'request' | 'registering' | 'confirmed'>();

  async function requestCredential() {
    const { type: detected } = await TwoFA.hasTwoFactorAuthentication();
    if (await TwoFA.requestCredential(detected)) onPassed();
  }
  async function confirm() {
    const { type: detected, enable } = await TwoFA.hasTwoFactorAuthentication();
    setType(detected);
    if (enable) return requestCredential();
    Analytics.track(Events.QR.ACTION_UNLOCK_ID);
    setStep('request');
  }
  async function accept() {
    setStep('registering');
    if (type === 'SECURE_PHONE' && !(await registerSecurePhone(secondFactor.current)))
      return setStep(undefined);
    await TwoFA.enableTwoFA(type);
    setStep('confirmed');
    await timeout(READ_MS);
    setStep(undefined);
    await requestCredential();
  }
  return {
    secondFactor,
    type,
    /** Whether the customer is turning the check on. The payment can't be confirmed meanwhile. */
    isBusy: step !== undefined,
    isRequested: step === 'request',
    isConfirmed: step === 'confirmed',
    confirm,
    accept,
    cancel: () => setStep(undefined),
  };
}
