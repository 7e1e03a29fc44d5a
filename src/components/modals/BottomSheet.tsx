import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { pressWithoutSliding } from '@/components/buttons/pressWithoutSliding';
import { Zivu } from '@/components/drawings/Zivu';
import { PagerPage } from '@/components/lists/PagerPage';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { Movable } from './Movable';
import type { MovableHandle } from './MovableHandle';
import { useDragDown } from './useDragDown';

const AUTO_CLOSE_MS = 2000;
const FLICK = 0.15;

type Props = {
  title?: string | undefined;
  /** Whether to show a grab bar above the title instead of an arrow beside it. */
  greyHeader?: boolean | undefined;
  /** Whether the panel collapses by itself after two seconds. */
  autoClose?: boolean | undefined;
  children?: ReactNode | (() => ReactNode);
};

/**
 * A panel at the bottom of a screen, for instance over a map. Pulled down, only its header stays visible, above the
 * phone's own buttons.
 */
export function BottomSheet({ title = '', greyHeader = false, autoClose = true, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const panel = useRef<MovableHandle>(null);
  const body = useRef<MovableHandle>(null);
  /** How far the panel moves down when it collapses. */
  const way = useRef(0);
  const [open, setOpen] = useState(true);

  function move(toOpen: boolean) {
    setOpen(toOpen);
    panel.current?.travel({ y: toOpen ? 0 : way.current, opacity: 1 }, 300, 'enter');
    body.current?.travel({ y: 0, opacity: toOpen ? 1 : 0 }, 300, 'enter');
  }
  function place(y: number) {
    panel.current?.place({ y, opacity: 1 });
    body.current?.place({ y: 0, opacity: 1 - y / way.current });
  }
  const toggle = () => move(!open);

  const collapse = useEffectEvent(() => move(false));
  useEffect(() => {
    if (!autoClose) return;
    const timer = setTimeout(() => collapse(), AUTO_CLOSE_MS);
    return () => clearTimeout(timer);
  }, [autoClose]);

  const placeAfter = (distance: number) => {
    const start = open ? 0 : way.current;
    return Math.min(way.current, Math.max(0, start + distance));
  };
  const drag = useDragDown({
    threshold: 10,
    onMove: (distance) => place(placeAfter(distance)),
    onEnd(distance, speed) {
      if (Math.abs(speed) > FLICK) move(speed < 0);
      else move(placeAfter(distance) <= way.current / 3);
    },
  });

  const content = typeof children === 'function' ? children() : children;
  const name = <Heading text={title} style={styles.title} />;
  return (
    <Movable handle={panel} style={styles.panel} {...drag}>
      {greyHeader ? (
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel={title || getText('spoken.menu')}
          aria-expanded={open}
          tabIndex={0}
          style={[styles.grabHeader, { minHeight: title ? 70 : 50 }]}
          {...pressWithoutSliding(toggle, open)}
        >
          <View style={styles.bar} />
          {title ? name : null}
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={title}
          aria-expanded={open}
          onPress={toggle}
          style={styles.header}
        >
          {name}
          <Zivu name={open ? 'caretDown' : 'caretUp'} size={24} color={Colors.mineShaft} />
        </Pressable>
      )}
      {/* Keyboards can't reach the content while it is collapsed. */}
      <PagerPage
        current={open}
        pointerEvents={open ? 'auto' : 'none'}
        onLayout={({ nativeEvent }) => {
          way.current = nativeEvent.layout.height - bottom;
          if (!open) place(way.current);
        }}
      >
        <Movable handle={body}>{content}</Movable>
      </PagerPage>
    </Movable>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
    elevation: 16,
    shadowColor: Colors.mineShaft,
    shadowOpacity: 0.18,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 16,
    touchAction: 'none', // or a browser would scroll the page under the finger
  } as ViewStyle,
  grabHeader: { alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grayAlto2 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1 },
});
