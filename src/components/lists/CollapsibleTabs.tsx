import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { Pager } from './Pager';
import { Tabs } from './Tabs';

/** Props for the scroll view of each page, including pages that render their own scroll view. */
const pageSettings = { scrollEventThrottle: 10 } as const;

export type CollapsibleTab = {
  label: string;
  component?: ReactNode;
  /** Renders a page that has its own scroll view or list, instead of `component`. */
  renderComponent?: ((settings: typeof pageSettings) => ReactNode) | undefined;
};

type Props = {
  tabs: readonly CollapsibleTab[];
  /** Shown above the tabs. Doesn't move when the pages scroll. */
  collapsibleContent?: ReactNode;
  /** Index of the first page to show. A later change to another index above 0 opens that page. */
  tabIndexInitialize?: number | undefined;
  /** Called with the index of every page that opens. */
  onChangeTabPromos?: ((index: number) => void) | undefined;
  /** Whether the customer can swipe from page to page. */
  scrollEnabled?: boolean | undefined;
};

/** Pages with a common header, changed by their tabs or by a swipe. */
export function CollapsibleTabs({
  tabs,
  collapsibleContent = <View style={{ height: 100 }} />,
  tabIndexInitialize = 0,
  onChangeTabPromos = noop,
  scrollEnabled = true,
}: Props) {
  const [page, setPage] = useState(tabIndexInitialize);

  function open(index: number) {
    if (index === page) return;
    setPage(index);
    onChangeTabPromos(index);
  }

  const begin = useEffectEvent(() => {
    setPage(tabIndexInitialize);
    onChangeTabPromos(tabIndexInitialize);
  });
  useEffect(() => {
    if (tabIndexInitialize > 0) begin();
  }, [tabIndexInitialize]);

  return (
    <View style={styles.fill}>
      <ScrollView style={styles.head} keyboardShouldPersistTaps="handled">
        {collapsibleContent}
      </ScrollView>
      <View style={styles.edge}>
        <View style={styles.corners} />
      </View>
      <Tabs
        tabs={tabs.map(({ label }) => ({ label, id: label }))}
        selected={tabs[page]?.label}
        onSelect={(_, index) => open(index)}
      />
      <View style={styles.line} />
      <Pager page={page} onPage={open} scrollEnabled={scrollEnabled} style={styles.pages}>
        {tabs.map(
          ({ component, renderComponent }) =>
            renderComponent?.(pageSettings) ?? (
              <ScrollView {...pageSettings} nestedScrollEnabled keyboardShouldPersistTaps="handled">
                {component}
              </ScrollView>
            ),
        )}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** On a small screen with large text the header scrolls, so that the pages keep some room. */
  head: { flexGrow: 0, flexShrink: 1 },
  edge: { backgroundColor: Colors.dodgerBlue },
  corners: {
    height: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.newBackgroundGrey,
  },
  line: { height: 1, backgroundColor: Colors.borderGrey },
  pages: { flexGrow: 1, flexShrink: 0, flexBasis: '35%' },
});
