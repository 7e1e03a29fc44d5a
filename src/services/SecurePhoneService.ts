import { LUMONET_URL } from '@/constants/config';
import { WRONG_CODE } from '@/constants/serverCodes';
import SessionStore from '@/store/SessionStore';
import { inTime } from '@/utils/inTime';

import { isRecord } from './http/complete';
import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import { KeychainStore } from './KeychainStore';
import { perSession } from './perSession';
import { securePhoneKey } from './securePhoneKey';

const SECURE_PHONE_URL = `${LUMONET_URL}api/v1/secure-phone`;
const NOTIFICATION_URL = `${LUMONET_URL}api/v1/device/notification-id`;

/**
 * Whether registering this phone has failed in this session for another reason than a wrong code, or is still
 * unanswered.
 */
const registration = perSession(() => ({ isHopeless: false }));

async function register(code: string): Promise<void> {
  const headers = { 'second-factor-validation-code': code };
  const answer = await HttpClient.post(SECURE_PHONE_URL, undefined, headers).changesNothing().done();
  const { publicKey } = (isRecord(answer) ? answer : {}) as { publicKey?: string };
  if (publicKey) await SecurePhoneService.setPublicKey(publicKey);
  if (!publicKey || !SecurePhoneService.hasPublicKey()) throw new Error('The phone holds no key');
}

/**
 * A secure phone confirms operations with a key that the bank made for it, instead of a code by e-mail. It counts as
 * secure only while that key can be read here.
 */
export const SecurePhoneService = {
  /** Registers the phone with a code that the customer was sent. Fails when no key is left on the phone. */
  async makePhoneSecure(code: string): Promise<void> {
    const own = registration();
    own.isHopeless = true; // until the bank answers, since the caller may not wait for so long
    try {
      await register(code);
      own.isHopeless = false;
    } catch (error) {
      own.isHopeless = ServiceError.from(error).code !== WRONG_CODE;
      throw error;
    }
  },

  /** Whether registering this phone is worth a try. Without a key that it can keep, each one would fail. */
  canBecomeSecure: (): boolean => !registration().isHopeless,

  /** Deletes the phone's key, so that operations need a code again. The bank isn't told. */
  async unsecure(): Promise<void> {
    SessionStore.user.isSecure = false;
    await SecurePhoneService.removePublicKey();
  },

  /**
   * Called at login and after a refused second factor, because the bank may have revoked the key meanwhile. If the bank
   * doesn't answer, the key stays: it is checked with each order anyway.
   */
  async removePublicKeyIfPhoneIsUnsecure(): Promise<void> {
    const { user } = SessionStore;
    const publicKey = await securePhoneKey();
    if (!publicKey) return;
    const ask = () =>
      HttpClient.get(`${SECURE_PHONE_URL}/is-secure`, { publicKey }).record<{ secure: boolean }>();
    const { secure } = await inTime(ask).catch(() => ({ secure: true }));
    if ((await securePhoneKey()) !== publicKey) return; // the phone has been registered anew meanwhile
    if (!secure) await SecurePhoneService.removePublicKey();
    user.isSecure = Boolean(secure);
  },

  getPublicKey: securePhoneKey,

  async setPublicKey(key: string): Promise<void> {
    const { user } = SessionStore;
    await KeychainStore.set(user.deviceCode, key);
    user.isSecure = (await KeychainStore.get(user.deviceCode)) === key;
  },

  removePublicKey: (): Promise<void> => KeychainStore.remove(SessionStore.user.deviceCode),

  hasPublicKey: (): boolean => SessionStore.user.isSecure,

  /** Whether operations need no code. Another tab may have deleted the browser's key since the login. */
  needsNoCode: async (): Promise<boolean> =>
    SecurePhoneService.hasPublicKey() && Boolean(await securePhoneKey()),

  /** Tells the bank where to send push messages from now on. Returns an empty text on failure. */
  updateNotificationId: (device: { notificationId: string; deviceCode: string }): Promise<unknown> =>
    HttpClient.put(NOTIFICATION_URL, device)
      .changesNothing()
      .done()
      .catch(() => ''),
};
