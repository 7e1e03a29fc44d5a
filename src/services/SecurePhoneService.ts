import { LUMONET_URL } from '@/constants/config';
import SessionStore from '@/store/SessionStore';

import { HttpClient } from './http/HttpClient';
import { KeychainStore } from './KeychainStore';
import { securePhoneKey } from './securePhoneKey';

const SECURE_PHONE_URL = `${LUMONET_URL}api/v1/secure-phone`;
const NOTIFICATION_URL = `${LUMONET_URL}api/v1/device/notification-id`;

/**
 * A secure phone confirms operations with a key that the bank made for it, instead of a code by e-mail. It counts as
 * secure only while that key can be read here.
 */
export const SecurePhoneService = {
  /** Registers the phone with a code that the customer was sent. Fails when no key is left on the phone. */
  async makePhoneSecure(code: string): Promise<void> {
    const headers = { 'second-factor-validation-code': code };
    const { publicKey } = await HttpClient.post(SECURE_PHONE_URL, undefined, headers)
      .changesNothing()
      .record<{
        publicKey?: string;
      }>();
    if (publicKey) await SecurePhoneService.setPublicKey(publicKey);
    if (!publicKey || !SecurePhoneService.hasPublicKey()) throw new Error('The phone holds no key');
  },

  /** Deletes the phone's key, so that operations need a code again. The bank isn't told. */
  async unsecure(): Promise<void> {
    SessionStore.user.isSecure = false;
    await SecurePhoneService.removePublicKey();
  },

  /** Called at login, because the bank may have revoked the key meanwhile. */
  async removePublicKeyIfPhoneIsUnsecure(): Promise<void> {
    const { user } = SessionStore;
    const publicKey = await securePhoneKey();
    if (!publicKey) return;
    const { secure } = await HttpClient.get(`${SECURE_PHONE_URL}/is-secure`, { publicKey }).record<{
      secure: boolean;
    }>();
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
