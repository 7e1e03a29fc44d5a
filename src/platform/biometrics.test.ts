import * as SecureStore from 'expo-secure-store';

import { createKeys, createSignature, deleteKeys, keysExist } from './biometrics';

const { Buffer } = require('node:buffer');
const { createPublicKey, verify } = require('node:crypto');

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: jest.fn(async (key: string) => entries.get(key) ?? null),
    setItemAsync: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
    deleteItemAsync: jest.fn(async (key: string) => void entries.delete(key)),
  };
});
jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => require('node:crypto').randomBytes(length),
}));

/** Checks a signature like the bank does. */
const isSigned = (payload: string, publicKey: string, signature: string) =>
  verify(
    null,
    Buffer.from(payload),
    createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' }),
    Buffer.from(signature, 'base64'),
  );

const signed = async (payload: string) => {
  const result = await createSignature(payload, 'Iniciar Sesión');
  return result.success ? result.signature : '';
};

test('the bank accepts what the phone signed, and nothing else', async () => {
  const { publicKey } = await createKeys('Iniciar Sesión');
  const signature = await signed('José Ñandú');
  expect(isSigned('José Ñandú', publicKey, signature)).toBe(true);
  expect(isSigned('José Nandu', publicKey, signature)).toBe(false);

  const { publicKey: newer } = await createKeys('Iniciar Sesión');
  expect(isSigned('José Ñandú', newer, signature)).toBe(false);
  expect(isSigned('José Ñandú', newer, await signed('José Ñandú'))).toBe(true);
});

test('a cancelled prompt signs nothing and keeps the keys; a forgotten secret ends them', async () => {
  await createKeys('');
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('User canceled the authentication'));
  expect(await signed('cliente')).toBe('');
  expect(await keysExist()).toBe(true);

  jest.mocked(SecureStore.getItemAsync).mockResolvedValueOnce(null); // another finger was added
  expect(await signed('cliente')).toBe('');
  expect(await keysExist()).toBe(false);
});

test('the secret lies behind the prompt', async () => {
  await createKeys('Confirma para continuar');
  const [, secret, options] = jest.mocked(SecureStore.setItemAsync).mock.calls.at(-2) ?? [];
  expect(secret).toHaveLength(44);
  expect(options).toMatchObject({
    requireAuthentication: true,
    authenticationPrompt: 'Confirma para continuar',
  });
  await deleteKeys();
  expect(await keysExist()).toBe(false);
});
