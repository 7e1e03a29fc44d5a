import { useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Movable } from '@/components/modals/Movable';
import type { MovableHandle } from '@/components/modals/MovableHandle';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { useSpokenLoader } from './useSpokenLoader';

type Props = {
  visible?: boolean | undefined;
  /** Whether a screen reader announces it: only where customers can do nothing else, not in a list that loads more. */
  announced?: boolean | undefined;
  backgroundColor?: string | undefined;
  /** Corner radius of the box underneath. */
  borderRadius?: number | undefined;
  testID?: string | undefined;
};

const at = (visible: boolean) => ({ y: 0, opacity: visible ? 1 : 0 });
const takeTouch = () => true;

/** A loader that covers its parent and catches every touch there, even while it is faded out. */
export function Loader({
  visible = false,
  announced = false,
  backgroundColor = 'rgba(255, 255, 255, 0.9)',
  borderRadius = 8,
  testID,
}: Props) {
  const cover = useRef<MovableHandle>(null);
  useLayoutEffect(() => cover.current?.travel(at(visible), 300, visible ? 'enter' : 'leave'), [visible]);
  return (
    <Movable
      {...useSpokenLoader(visible, announced)}
      handle={cover}
      start={at(visible)}
      accessible={visible}
      accessibilityRole="progressbar"
      accessibilityLabel={getText('spoken.loading')}
      onStartShouldSetResponder={takeTouch}
      style={[styles.cover, { backgroundColor, borderRadius }]}
      testID={testID}
    >
      <ActivityIndicator size="large" color={Colors.dodgerBlue} />
    </Movable>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
