import { isRootedExperimentalAsync } from 'expo-device';

/** Whether the phone's own protection was removed. A phone that can't tell counts as sound. */
export const isRooted = (): Promise<boolean> => isRootedExperimentalAsync().catch(() => false);
