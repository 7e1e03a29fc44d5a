import type { Sensor, Signature } from './biometrics';

// A browser lends a page neither face nor finger in this form: everything falls back to the secure phone.
export const isSensorAvailable = async (): Promise<Sensor> => ({ available: false });
export const keysExist = async (): Promise<boolean> => false;
export const deleteKeys = async (): Promise<void> => undefined;
export async function createKeys(_promptMessage: string): Promise<{ publicKey: string }> {
  throw new Error('No sensor');
}
export const createSignature = async (_payload: string, _promptMessage: string): Promise<Signature> => ({
  success: false,
});
