import { type ComponentRef, type Ref, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

/** Points between two reported positions: about five rows, which cost little more to render than one. */
const STEP = 260;

type Props = ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> };

/**
 * Reports the scroll position only after some rows, so that a long list renders less often while it moves. The list has
 * rendered far enough ahead for that. Near the end every movement is reported, so that the next page loads.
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
