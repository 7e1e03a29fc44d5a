import type { PressableProps } from 'react-native';

/** A phone's keyboard presses everything by itself. */
export const spaceBar = (_: PressableProps): PressableProps => ({});
