import { getRandomBytes } from 'expo-crypto';
import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import ed25519 from 'node-forge/lib/ed25519';
import { Platform } from 'react-native';

import { untilForeground } from './appState';

// The key pair with which the phone signs after a biometric check. The bank verifies the signature, so the format is
// fixed: Ed25519 (RFC 8032) over the payload in UTF-8; the public key as SubjectPublicKeyInfo and the 64 bytes of the
// signature, both in Base64. The private key never leaves the phone's secure store, which asks for a finger or face
// before each use, and deletes the key when another finger or face is added.

export type Sensor = { available: boolean; type?: 'FaceID' | 'TouchID' | 'Biometrics' };
export type Signature = { success: true; signature: string } | { success: false };

const SECRET = 'biometric.secretKey';
const PUBLIC = 'biometric.publicKey';
const ownOnly = { keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY };

// An app in the background can't show the prompt, which then never answers: Android refuses all others until the app is
// closed. So both calls that show it first wait until the app is in the foreground.

/** Options with their own `keychainService`: otherwise the entry would share a key with entries that need no prompt. */
const behindPrompt = (authenticationPrompt: string): SecureStore.SecureStoreOptions => ({
  ...ownOnly,
  keychainService: 'biometrics',
  requireAuthentication: true,
  authenticationPrompt,
});

/** The header that turns a raw Ed25519 key into a SubjectPublicKeyInfo (RFC 8410). */
const KEY_HEADER = [0x30, 0x2a, 0x30, 0x05, 0x06, 0x03, 0x2b, 0x65, 0x70, 0x03, 0x21, 0x00];

const toBase64 = (bytes: Iterable<number>) => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

/** Whether the phone has a biometric sensor that is set up. Android doesn't tell of which kind. */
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

/** Whether `createKeys` has failed because the customer closed the system's prompt. */
export const isCancelled = (error: unknown): boolean => String(error).includes('User canceled');

/** Replaces the key pair. Android already asks for a finger or face here, with `promptMessage`. */
export async function createKeys(promptMessage: string): Promise<{ publicKey: string }> {
  await deleteKeys();
  const secret = getRandomBytes(32);
  const publicKey = toBase64([...KEY_HEADER, ...ed25519.generateKeyPair({ seed: secret }).publicKey]);
  await untilForeground();
  await SecureStore.setItemAsync(SECRET, toBase64(secret), behindPrompt(promptMessage));
  await SecureStore.setItemAsync(PUBLIC, publicKey, ownOnly);
  return { publicKey };
}

export async function deleteKeys(): Promise<void> {
  await SecureStore.deleteItemAsync(PUBLIC, ownOnly);
  await SecureStore.deleteItemAsync(SECRET, behindPrompt(''));
}

/** Signs the payload after the biometric prompt. `success` is `false` if the customer cancels it. */
export async function createSignature(payload: string, promptMessage: string): Promise<Signature> {
  await untilForeground();
  const secret = await SecureStore.getItemAsync(SECRET, behindPrompt(promptMessage)).catch(() => undefined);
  if (secret === null) await deleteKeys(); // the system has deleted the private key
  if (!secret) return { success: false };
  const message = new TextEncoder().encode(payload);
  return { success: true, signature: toBase64(ed25519.sign({ message, privateKey: fromBase64(secret) })) };
}
