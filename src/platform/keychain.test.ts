import * as SecureStore from 'expo-secure-store';

import { getItem, removeItem, setItem } from './keychain';

const mockStored = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockStored.get(key) ?? null,
  setItemAsync: jest.fn(async (key: string, value: string) => void mockStored.set(key, value)),
  deleteItemAsync: async (key: string) => void mockStored.delete(key),
}));

test('a text that the phone refuses to store lasts until the app is closed, and an older one doesn’t return', async () => {
  await setItem('id', 'old');
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('The keystore is broken'));
  await setItem('id', 'new');
  expect(await getItem('id')).toBe('new');
  expect(mockStored.size).toBe(0);
  await removeItem('id');
  expect(await getItem('id')).toBeNull();
});
