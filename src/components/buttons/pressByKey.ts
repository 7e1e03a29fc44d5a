import type { PressableProps } from 'react-native';

/** Adds nothing on phones, where a hardware keyboard can press every element. */
export const pressByKey = (_: PressableProps): PressableProps => ({});
