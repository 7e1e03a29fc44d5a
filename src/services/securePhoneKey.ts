import { RUNNING_TEST, TEST_SECURE_PHONE_KEY } from '@/constants/config';
import { getItem } from '@/platform/keychain';
import SessionStore from '@/store/SessionStore';

/** The key that marks this phone as the customer's secure one, or null when the phone holds none. */
export async function securePhoneKey(): Promise<string | null> {
  if (RUNNING_TEST) return TEST_SECURE_PHONE_KEY;
  const { deviceCode } = SessionStore.user;
  return deviceCode ? getItem(deviceCode) : null;
}
