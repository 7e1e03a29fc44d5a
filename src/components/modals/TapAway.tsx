import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';

import { ModalContext } from './ModalContext';

/**
 * Empty room in a modal: a tap on it closes, where the modal lets it. A screen reader and a keyboard pass it by, since
 * they have the system's back, Escape and the buttons.
 */
export function TapAway({ style }: { style?: StyleProp<ViewStyle> }) {
  const { tapAway } = use(ModalContext);
  return (
    <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={tapAway} style={style} testID="veil" />
  );
}
