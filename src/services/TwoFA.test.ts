import { biometricUserNameKey } from '@/constants/storageKeys';
import * as biometrics from '@/platform/biometrics';
import * as deviceCredential from '@/platform/deviceCredential';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { AuthService } from './AuthService';
import { SecurePhoneService } from './SecurePhoneService';
import { TwoFA } from './TwoFA';

jest.mock('@/platform/push', () => ({}));
jest.mock('@/platform/biometrics');
jest.mock('@/platform/deviceCredential');
const upload = jest.spyOn(AuthService, 'saveBioPublicKey').mockResolvedValue('');
const keyOfPhone = jest.spyOn(SecurePhoneService, 'getPublicKey');

beforeEach(() => {
  SessionStore.user.username = 'ana';
  jest.mocked(biometrics.keysExist).mockResolvedValue(true);
  jest.mocked(biometrics.createKeys).mockResolvedValue({ publicKey: 'PUBLIC' });
});

test.each([
  [{ available: true, type: 'FaceID' }, true, 'FACE_ID'],
  [{ available: true, type: 'Biometrics' }, true, 'FINGER_PRINT'],
  [{ available: false }, true, 'PIN_PATTERN_PASSWORD'],
  [{ available: false }, false, 'SECURE_PHONE'],
] as const)('with the sensor %j and a screen lock: %s, the phone offers %s', async (sensor, lock, type) => {
  jest.mocked(biometrics.isSensorAvailable).mockResolvedValue(sensor);
  jest.mocked(deviceCredential.isEnabled).mockResolvedValue(lock);
  expect((await TwoFA.hasTwoFactorAuthentication()).type).toBe(type);
});

test('a fingerprint only works for the customer who registered it, and for nobody after another one has tried', async () => {
  const isOn = async () => (await TwoFA.hasTwoFactorAuthentication('FINGER_PRINT')).enable;
  await TwoFA.enableTwoFA('FINGER_PRINT');
  expect(await isOn()).toBe(true);
  SessionStore.user.username = 'leo';
  expect(await isOn()).toBe(false);

  upload.mockRejectedValueOnce(new Error());
  await TwoFA.enableTwoFA('FINGER_PRINT');
  expect(await isOn()).toBe(false);
  // The pair that Ana logged in with is gone: her name must not offer it any more.
  expect(await storage.getItem(biometricUserNameKey)).not.toBe('ana');
});

test.each([
  ['KEY', true],
  [null, false],
])('the phone with the key %j is secure: %s', async (key, isSecure) => {
  keyOfPhone.mockResolvedValue(key);
  await TwoFA.enableTwoFA('SECURE_PHONE');
  expect((await TwoFA.hasTwoFactorAuthentication('SECURE_PHONE')).enable).toBe(isSecure);
});
