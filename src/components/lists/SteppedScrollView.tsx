import { type ComponentRef, type Ref, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

/** About five rows: drawing those at once costs little more than drawing one. */
const STEP = 260;

type Props = ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> };

/**
 * Tells a long list where it is only after some rows, so that it draws seldom while it moves. It has drawn far enough
 * ahead by then. Near its end every movement counts: there it asks for more.
 */
export function SteppedScrollView({ onScroll, ...view }: Props) {
  const told = useRef(Number.NEGATIVE_INFINITY);
  function tell(event: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    const isNearEnd = contentSize.height - contentOffset.y < 2 * layoutMeasurement.height;
    if (!isNearEnd && Math.abs(contentOffset.y - told.current) < STEP) return;
    told.current = contentOffset.y;
    onScroll?.(event);
  }
  return <ScrollView {...view} onScroll={tell} />;
}
