import { biometricUserNameKey, nonBiometricEnableInLumo } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as biometrics from '@/platform/biometrics';
import * as deviceCredential from '@/platform/deviceCredential';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { readBiometricLogin, turnOnBiometricLogin } from './biometricLogin';
import { SecurePhoneService } from './SecurePhoneService';

const TwoFAType = {
  FACE_ID: 'FACE_ID',
  FINGER_PRINT: 'FINGER_PRINT',
  PIN_PATTERN_PASSWORD: 'PIN_PATTERN_PASSWORD',
  SECURE_PHONE: 'SECURE_PHONE',
} as const;
export type TwoFAType = (typeof TwoFAType)[keyof typeof TwoFAType];

type Kind = {
  isEnabled(): Promise<boolean>;
  /** If this fails, the kind stays off. */
  enable(): Promise<void>;
  /** True when the customer passed. */
  request(): Promise<boolean>;
};

const prompt = () => getText('twoFA.modalTitle');

/** The key pair serves the login as well, and belongs to one customer of this phone. */
const biometric: Kind = {
  isEnabled: async () => (await readBiometricLogin()).active,
  enable: turnOnBiometricLogin,
  async request() {
    const owner = (await storage.getItem(biometricUserNameKey)) ?? '';
    const { success } = await biometrics.createSignature(owner, prompt());
    return success;
  },
};

const kinds: Record<TwoFAType, Kind> = {
  FACE_ID: biometric,
  FINGER_PRINT: biometric,
  PIN_PATTERN_PASSWORD: {
    isEnabled: async () => (await storage.getItem(nonBiometricEnableInLumo)) === 'true',
    enable: () => storage.setItem(nonBiometricEnableInLumo, 'true'),
    request: () => deviceCredential.requestCredential(prompt(), ''),
  },
  SECURE_PHONE: {
    isEnabled: async () => SecurePhoneService.hasPublicKey(),
    async enable() {
      SessionStore.user.isSecure = (await SecurePhoneService.getPublicKey()) !== null;
    },
    request: async () => true,
  },
};

async function detect(): Promise<TwoFAType> {
  const { available, type } = await biometrics.isSensorAvailable();
  if (available) return type === 'FaceID' ? TwoFAType.FACE_ID : TwoFAType.FINGER_PRINT;
  return (await deviceCredential.isEnabled()) ? TwoFAType.PIN_PATTERN_PASSWORD : TwoFAType.SECURE_PHONE;
}

/**
 * Confirms an operation by face, finger or screen lock. A phone with none of them must be a secure phone.
 * Only older pages use this: new code uses `SecurePhoneModal`.
 */
export const TwoFA = {
  TwoFAType,

  /** Returns whether `type` is enabled on this phone. Default: the best type that the phone has. */
  async hasTwoFactorAuthentication(type?: TwoFAType): Promise<{ type: TwoFAType; enable: boolean }> {
    const kind = type ?? (await detect());
    return { type: kind, enable: await kinds[kind].isEnabled().catch(() => false) };
  },
  enableTwoFA: (type: TwoFAType): Promise<void> => kinds[type].enable().catch(() => undefined),
  requestCredential: (type: TwoFAType): Promise<boolean> => kinds[type].request().catch(() => false),
};
