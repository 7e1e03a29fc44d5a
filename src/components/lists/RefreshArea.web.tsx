import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { Movable } from '@/components/modals/Movable';
import type { MovableHandle } from '@/components/modals/MovableHandle';
import { DEFAULT_SHADOW } from '@/constants/Constants';
import { Colors } from '@/theme/Colors';

import type { RefreshAreaProps } from './RefreshArea.types';

/** How far the icon must come down to reload the list, in points. The finger moves twice as far. */
const ENOUGH = 64;
const HIDDEN = { y: 0, opacity: 0 };

/** Whether the touched content is scrolled down, so that pulling scrolls it up again. */
function isScrolled(event: GestureResponderEvent): boolean {
  const area = event.currentTarget as unknown as Element;
  let element = event.target as unknown as Element | null;
  while (element && element !== area) {
    if (element.scrollTop > 0) return true;
    element = element.parentElement;
  }
  return false;
}

/** Reloads a list when a finger pulls it down, as on Android: an icon comes down over the list, which doesn't move. */
export function RefreshArea({ onRefresh, children }: RefreshAreaProps) {
  const sign = useRef<MovableHandle>(null);
  const pull = useRef({ x: 0, y: 0, possible: false, distance: 0 });

  function start(event: GestureResponderEvent) {
    const [touch, second] = event.nativeEvent.touches;
    if (!touch) return;
    pull.current = {
      x: touch.pageX,
      y: touch.pageY,
      possible: !second && !isScrolled(event),
      distance: 0,
    };
  }

  function move({ nativeEvent }: GestureResponderEvent) {
    const [touch] = nativeEvent.touches;
    const { x, y, possible, distance } = pull.current;
    if (!touch || !possible) return;
    const down = touch.pageY - y;
    // A movement that starts upwards or sideways is another gesture.
    if (distance === 0 && (down < 0 || Math.abs(touch.pageX - x) > Math.max(8, down))) {
      pull.current.possible = false;
      return;
    }
    pull.current.distance = Math.min(ENOUGH * 1.25, Math.max(0, down - 16) / 2);
    const seen = pull.current.distance / ENOUGH;
    sign.current?.place({ y: pull.current.distance, opacity: seen < 1 ? seen * 0.6 : 1 });
  }

  function end() {
    const { distance } = pull.current;
    if (distance > 0) sign.current?.travel(HIDDEN, 150, 'leave');
    pull.current = { ...pull.current, possible: false, distance: 0 };
    if (distance >= ENOUGH) onRefresh();
  }

  return (
    <View onTouchStart={start} onTouchMove={move} onTouchEnd={end} onTouchCancel={end} style={styles.area}>
      {children(undefined)}
      <Movable aria-hidden handle={sign} start={HIDDEN} pointerEvents="none" style={styles.sign}>
        <Zivu name="reload" size={24} color={Colors.dodgerBlue} />
      </Movable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  sign: {
    ...DEFAULT_SHADOW,
    position: 'absolute',
    top: -48,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
});
