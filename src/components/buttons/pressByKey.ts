import type { PressableProps } from 'react-native';

/** A phone presses everything by a keyboard alike. */
export const pressByKey = (_: PressableProps): PressableProps => ({});
