import { type ComponentRef, useEffect, useRef } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTouchPress } from '@/components/buttons/useTouchPress';
import { Title } from '@/components/texts/Title';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

export type Tab = { label: string; id: string | number; testID?: string | undefined };

type Look = {
  /** Style of each tab. */
  style?: StyleProp<ViewStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
};

type Props = Look & {
  tabs?: readonly Tab[] | undefined;
  /** The `id` of the marked tab. */
  selected?: Tab['id'] | undefined;
  /** Called as soon as a finger touches a tab. */
  onSelect?: ((tab: Tab, index: number) => void) | undefined;
  /** Whether the bar can be wider than the screen. It then scrolls to the marked tab. */
  scrollable?: boolean | undefined;
};

const samples: Tab[] = [
  { label: 'tab1', id: '1' },
  { label: 'tab2', id: '2' },
];

/** A bar of tabs. Its parent decides which one is marked. */
export function Tabs({
  tabs = samples,
  selected = '2',
  onSelect = noop,
  scrollable = false,
  style,
  labelContainerStyle,
}: Props) {
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef(new Map<Tab['id'], number>());

  useEffect(() => {
    const x = places.current.get(selected);
    if (x !== undefined) bar.current?.scrollTo({ x, animated: !prefersReducedMotion() });
  }, [selected]);

  const row = tabs.map((tab, index) => (
    <TabLabel
      // biome-ignore lint/suspicious/noArrayIndexKey: two tabs may bear the same label, and with it the same id
      key={index}
      label={tab.label}
      testID={tab.testID}
      marked={tab.id === selected}
      onTouch={() => onSelect(tab, index)}
      onPlaced={(x) => {
        places.current.set(tab.id, x);
        if (tab.id === selected) bar.current?.scrollTo({ x, animated: false });
      }}
      style={[!scrollable && styles.share, style]}
      labelContainerStyle={[scrollable && styles.apart, labelContainerStyle]}
    />
  ));
  return (
    // Around the scroll view: with a role of its own, Android's screen reader wouldn't scroll it.
    <View role="tablist" style={!scrollable && styles.row}>
      {scrollable ? (
        <ScrollView
          ref={bar}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.bar}
        >
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </View>
  );
}

type TabLabelProps = Look & {
  label: string;
  testID: string | undefined;
  marked: boolean;
  onTouch: () => void;
  onPlaced: (x: number) => void;
};

function TabLabel({ label, testID, marked, onTouch, onPlaced, style, labelContainerStyle }: TabLabelProps) {
  const touch = useTouchPress(onTouch);
  const { fontScale } = useWindowDimensions();
  return (
    <Pressable
      role="tab"
      aria-selected={marked}
      onLayout={({ nativeEvent }) => onPlaced(nativeEvent.layout.x)}
      testID={testID}
      style={[styles.tab, style]}
      {...touch}
    >
      <View style={[styles.label, labelContainerStyle]}>
        <Title
          align="center"
          lines={fontScale > 1 || label.includes(' ') ? 2 : 1}
          maxFontSizeMultiplier={1.3}
          color={marked ? Colors.dodgerBlue : Colors.warmGray}
          text={label}
        />
      </View>
      <View style={[styles.mark, marked && styles.marked]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: { flexGrow: 0, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  tab: { backgroundColor: Colors.newBackgroundGrey },
  share: { flex: 1 },
  label: {
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 12,
  },
  /** Labels with their own width need more space around them than labels that share the screen. */
  apart: { paddingHorizontal: 16 },
  mark: { height: 2 },
  marked: { backgroundColor: Colors.dodgerBlue },
});
