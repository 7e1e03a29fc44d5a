import { getRandomBytes } from 'expo-crypto';
import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import ed25519 from 'node-forge/lib/ed25519';
import { Platform } from 'react-native';

// A pair of keys with which the phone signs once the customer has shown face or finger. The bank checks the
// signature, so both sides hold to this: Ed25519 (RFC 8032) over the payload in UTF-8. The public key travels as
// SubjectPublicKeyInfo, the signature as its 64 bytes, both in Base64. The secret half never leaves the phone: it
// lies in the secure store, which opens it behind the system's prompt and forgets it when a finger or face is added.

export type Sensor = { available: boolean; type?: 'FaceID' | 'TouchID' | 'Biometrics' };
export type Signature = { success: true; signature: string } | { success: false };

const SECRET = 'biometric.secretKey';
const PUBLIC = 'biometric.publicKey';
const ownOnly = { keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY };

/** A service of its own: the store would otherwise share its key with entries that open without a prompt. */
const behindPrompt = (authenticationPrompt: string): SecureStore.SecureStoreOptions => ({
  ...ownOnly,
  keychainService: 'biometrics',
  requireAuthentication: true,
  authenticationPrompt,
});

/** What stands before an Ed25519 key in the form that the bank reads (RFC 8410). */
const KEY_HEADER = [0x30, 0x2a, 0x30, 0x05, 0x06, 0x03, 0x2b, 0x65, 0x70, 0x03, 0x21, 0x00];

const toBase64 = (bytes: Iterable<number>) => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

/** Whether the customer can show face or finger. Android doesn't say which. */
export async function isSensorAvailable(): Promise<Sensor> {
  try {
    if (!SecureStore.canUseBiometricAuthentication()) return { available: false };
    if (Platform.OS === 'android') return { available: true, type: 'Biometrics' };
    const types = await supportedAuthenticationTypesAsync();
    const face = types.includes(AuthenticationType.FACIAL_RECOGNITION);
    return { available: true, type: face ? 'FaceID' : 'TouchID' };
  } catch {
    return { available: false };
  }
}

export const keysExist = async (): Promise<boolean> =>
  (await SecureStore.getItemAsync(PUBLIC, ownOnly)) !== null;

/** Makes a new pair in place of the old one. Android shows its prompt with this text already here. */
export async function createKeys(promptMessage: string): Promise<{ publicKey: string }> {
  await deleteKeys();
  const secret = getRandomBytes(32);
  const publicKey = toBase64([...KEY_HEADER, ...ed25519.generateKeyPair({ seed: secret }).publicKey]);
  await SecureStore.setItemAsync(SECRET, toBase64(secret), behindPrompt(promptMessage));
  await SecureStore.setItemAsync(PUBLIC, publicKey, ownOnly);
  return { publicKey };
}

export async function deleteKeys(): Promise<void> {
  await SecureStore.deleteItemAsync(PUBLIC, ownOnly);
  await SecureStore.deleteItemAsync(SECRET, behindPrompt(''));
}

/** Signs once the customer has passed the prompt; a cancelled one is no success. */
export async function createSignature(payload: string, promptMessage: string): Promise<Signature> {
  const secret = await SecureStore.getItemAsync(SECRET, behindPrompt(promptMessage)).catch(() => undefined);
  if (secret === null) await deleteKeys(); // the system has forgotten it
  if (!secret) return { success: false };
  const message = new TextEncoder().encode(payload);
  return { success: true, signature: toBase64(ed25519.sign({ message, privateKey: fromBase64(secret) })) };
}
