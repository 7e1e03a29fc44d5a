import * as storage from '@/platform/storage';

import SessionStore, { clearOnboarding, restoreStorage, saveSha512 } from './SessionStore';

const KEY = 'ROOT_STORAGE_sha512';

test('the password flag outlives the process, and its absence is not a failure', async () => {
  await storage.removeItem(KEY);
  await restoreStorage();
  expect(SessionStore.sha512).toBeNull();

  SessionStore.sha512 = 'ENABLED';
  await saveSha512();
  SessionStore.sha512 = 'DISABLED';
  await restoreStorage();
  expect(SessionStore.sha512).toBe('ENABLED');
});

test('a new account opening shares nothing with the last one', () => {
  const last = SessionStore.onboarding;
  last.phone.number = '44556677';
  clearOnboarding();
  expect(SessionStore.onboarding.phone.number).toBeUndefined();
  last.phone.isValid = true;
  expect(SessionStore.onboarding.phone.isValid).toBe(false);
});
