import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { Movable } from '@/components/modals/Movable';
import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { getText } from '@/i18n/getText';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';

import { unseen } from './fade';

/** Covers a video that has ended, with a button to play it again. */
export function VideoReplayOverlay({ onPress }: { onPress: () => void }) {
  const cover = useRef<MovableHandle>(null);
  useLayoutEffect(() => cover.current?.travel(HOME, prefersReducedMotion() ? 150 : 700, 'enter'), []);
  return (
    <Movable handle={cover} start={unseen} style={styles.cover}>
      <Touchable onPress={onPress} style={styles.button} testID="VideoReplayOverlay">
        <Zivu name="reloadVideo" size={32} color={Colors.white} />
        <TextView color={Colors.white} text={getText('crypto.videoReplay')} />
      </Touchable>
    </Movable>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
