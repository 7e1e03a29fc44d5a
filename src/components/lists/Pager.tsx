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
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';
import { onceLaidOut } from '@/utils/onceLaidOut';

import { PagerPage } from './PagerPage';
import { pagerRole } from './pagerRole';

/** After this long without movement, scrolling has ended. Not every browser reports that. */
const REST_MS = 60;

type Props = {
  /** Index of the current page. The pager slides to a new one. */
  page: number;
  /** Called with the index of another page, once a swipe to it has ended. */
  onPage: (page: number) => void;
  scrollEnabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode[];
};

/** Pages side by side, each as wide as the pager. */
export function Pager({ page, onPage, scrollEnabled = true, style, children }: Props) {
  const { width: screen } = useWindowDimensions();
  const [width, setWidth] = useState(screen);
  // On Android, a pager may take a touch that begins on a carousel in it, even if there is no other page to turn to. In
  // browsers, customers can only zoom into what scrolls.
  const scrolls = scrollEnabled && (children.length > 1 || Platform.OS === 'web');
  const all = useDeferredValue(true, false); // renders the current page first, then the others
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
    if (shown.current === page) return;
    // In the next frame, since Safari drops a slide that begins while `scrollEnabled` changes.
    const frame = requestAnimationFrame(() => show(true));
    return () => cancelAnimationFrame(frame);
  }, [page]);
  useEffect(() => () => clearTimeout(rest.current), []);

  function settle(x: number) {
    const reached = Math.round(x / width);
    // On a busy phone a slide may stall halfway. Then this jumps to the new page instead of reporting the old one.
    if (slides.current && reached !== shown.current) return show(false);
    slides.current = false;
    if (Math.abs(x - reached * width) > 2 || reached === shown.current) return;
    shown.current = reached;
    onPage(reached);
  }
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (nativeEvent.layoutMeasurement.width === 0) return; // 0 in browsers while another page covers this one
    const { x } = nativeEvent.contentOffset;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => settle(x), REST_MS);
  }

  return (
    <ScrollView
      {...pagerRole}
      ref={scroller}
      horizontal
      pagingEnabled
      nestedScrollEnabled
      scrollEnabled={scrolls}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // Browsers report a width of 0 while another page covers this one: then the last width stays.
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      onContentSizeChange={() => onceLaidOut(() => show(false))}
      onTouchStart={() => {
        slides.current = false; // from now on, the finger moves the pages
      }}
      onScroll={scrollEnabled ? follow : undefined} // without swipes, only the parent changes the page
      style={style}
    >
      {children.map((content, index) => (
        <PagerPage
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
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
