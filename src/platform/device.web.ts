import { expo } from '../../app.json';
import { installId } from './installId';

export const versionName = expo.version;
export const brand = 'Web';
export const model = 'Browser';
export const deviceName = 'Browser';
export const platformName: string = 'web';
export const systemName = 'Web';
export const systemVersion = '1';
export const isEmulator = false;
export const carrier = 'W';
export const packageName = '';
export const isPersonal: boolean = false;
export const apiLevel: number | undefined = undefined;

export const uniqueId = (): Promise<string> => installId('DEVICE_ID');
