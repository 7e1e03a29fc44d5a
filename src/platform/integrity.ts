import { isRootedExperimentalAsync } from 'expo-device';

/** Whether the phone is rooted or jailbroken. `false` if that can't be told. */
export const isRooted = (): Promise<boolean> => isRootedExperimentalAsync().catch(() => false);
