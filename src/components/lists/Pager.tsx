import {
  type ComponentRef,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import { PagerPage } from './PagerPage';

/** Scrolling has ended when nothing moved for this long. Browsers don't tell it otherwise. */
const REST_MS = 60;

type Props = {
  /** The page on show; a change slides there. */
  page: number;
  /** Told when a finger has brought another page, once it has come to rest. */
  onPage: (page: number) => void;
  scrollEnabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode[];
};

/** Pages side by side, each as wide as the room there is. */
export function Pager({ page, onPage, scrollEnabled = true, style, children }: Props) {
  const { width: screen } = useWindowDimensions();
  const [width, setWidth] = useState(screen);
  const all = useDeferredValue(true, false); // the page on show comes first
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const shown = useRef(page);
  const slides = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = useEffectEvent((animated: boolean) => {
    shown.current = page;
    slides.current = animated;
    scroller.current?.scrollTo({ x: page * width, animated: animated && !prefersReducedMotion() });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another width moves the pages
  useLayoutEffect(() => show(false), [width]);
  useEffect(() => {
    if (shown.current !== page) show(true);
  }, [page]);
  useEffect(() => () => clearTimeout(rest.current), []);

  function settle(x: number) {
    const reached = Math.round(x / width);
    // A busy phone pauses at the beginning of a slide: that is no way back to the page before.
    if (slides.current && reached !== shown.current) return show(false);
    slides.current = false;
    if (Math.abs(x - reached * width) > 2 || reached === shown.current) return;
    shown.current = reached;
    onPage(reached);
  }
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (nativeEvent.layoutMeasurement.width === 0) return; // hidden under another page, a browser says 0 for all
    const { x } = nativeEvent.contentOffset;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => settle(x), REST_MS);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      nestedScrollEnabled
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // A browser tells the pages under an open one that they have no width: they keep theirs, and their place.
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      onContentSizeChange={() => show(false)}
      onTouchStart={() => {
        slides.current = false; // from now on the finger leads
      }}
      onScroll={scrollEnabled ? follow : undefined} // without a finger only the owner brings another page
      style={style}
    >
      {children.map((content, index) => (
        <PagerPage
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          key={index}
          current={index === page}
          style={[styles.page, { width }]}
        >
          {index === page || all ? content : null}
        </PagerPage>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { height: '100%' } });
