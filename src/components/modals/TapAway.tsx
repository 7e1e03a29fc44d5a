import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';

import { ModalContext } from './ModalContext';

/**
 * The empty space of a modal, where a tap closes it if the modal allows that. Screen readers and keyboards skip it,
 * since they have the system's back, Escape and the buttons.
 */
export function TapAway({ style }: { style?: StyleProp<ViewStyle> }) {
  const { tapAway } = use(ModalContext);
  return (
    <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={tapAway} style={style} testID="veil" />
  );
}
