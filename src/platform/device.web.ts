import { installId } from './installId';

export const versionName = '3.2.0';
export const brand = 'Web';
export const model = 'Browser';
export const deviceName = 'Browser';
export const platformName: string = 'web';
export const systemName = 'Web';
export const systemVersion = '1';
export const isEmulator = false;
export const apiLevel: number | undefined = undefined;

export const uniqueId = (): Promise<string> => installId('DEVICE_ID');
export const carrier = async (): Promise<string | undefined> => undefined;
