import type { Sensor, Signature } from './biometrics';

// Browsers have no such keys: customers confirm with the secure phone or a code instead.
export const isSensorAvailable = async (): Promise<Sensor> => ({ available: false });
export const keysExist = async (): Promise<boolean> => false;
export const deleteKeys = async (): Promise<void> => undefined;
export async function createKeys(_promptMessage: string): Promise<{ publicKey: string }> {
  throw new Error('No sensor');
}
export const isCancelled = (_error: unknown): boolean => false;
export const createSignature = async (_payload: string, _promptMessage: string): Promise<Signature> => ({
  success: false,
});
