import { AnimatedFlashList, FlashList, type FlashListProps } from '@shopify/flash-list';
import type { ReactElement, ReactNode, Ref } from 'react';
import { useImperativeHandle } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components/buttons/RetryLink';
import { Separator } from '@/components/layout/Separator';
import { Loader } from '@/components/progress/Loader';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { flashListProps } from './flashListProps';
import { RefreshArea } from './RefreshArea';
import { SteppedScrollView } from './SteppedScrollView';
import { type PageService, usePages } from './usePages';
import { useScrollOn } from './useScrollOn';

export type PagedListHandle = {
  /** Reloads the list from its first page, as pulling it down does. */
  onRefresh(): void;
};

export type PagedListProps<Row> = Omit<FlashListProps<Row>, 'data' | 'onRefresh' | 'refreshing'> & {
  ref?: Ref<PagedListHandle>;
  service: PageService<Row>;
  /** Number of rows in a full page. A shorter page is the last one. */
  pageSize: number;
  /** Identifies what the list shows. When it changes, the list reloads. */
  about?: unknown;
  /** Identifies a row, so that none is shown twice when others arrive at the bank while the customer scrolls. */
  idOf?: ((row: Row) => string | undefined) | undefined;
  /** Shown when the list is empty. */
  emptyText?: string | undefined;
  /** Returns what shows while the first rows load, instead of a loader over the list. `retry` asks for them again. */
  placeholder?: ((retry: () => void) => ReactElement) | undefined;
  withSeparator?: boolean | undefined;
  /** Called when a page that the customer asked for can't be loaded. The list itself offers to retry. */
  onFailure?: (() => void) | undefined;
  /** Called before the list is emptied to reload. */
  onUpdateData?: (() => void) | undefined;
  /** How far from the end the next page is loaded, in visible heights of the list. */
  customOnEndReachedThreshold?: number | undefined;
  /** Whether the scroll position can drive animations. */
  animatable?: boolean | undefined;
  /** Has no effect: the list renders what is in view. */
  customInitialNumToRender?: number | undefined;
  /** Has no effect. */
  callService?: boolean | undefined;
};

type Props<Row> = PagedListProps<Row> & {
  backgroundColor: string;
  /** Free space after the last row, in points. */
  endRoom: number;
  /** Renders the list. `covered` asks for a loader over it, because there are no rows yet. */
  frame: (list: ReactNode, covered: boolean) => ReactNode;
};

/**
 * The common part of both paged lists. The loader covers a list only while it has no rows. For further pages it shows
 * below the last row, so that the customer can go on reading.
 */
export function PagedRows<Row>({
  ref,
  service,
  pageSize,
  about,
  idOf,
  emptyText = getText('noData'),
  placeholder,
  withSeparator = true,
  onFailure,
  onUpdateData = noop,
  customOnEndReachedThreshold = 1,
  animatable = false,
  customInitialNumToRender: _first,
  callService: _call,
  backgroundColor,
  endRoom,
  frame,
  ...list
}: Props<Row>) {
  const { rows, fetching, complete, failed, askNext, retry, restart } = usePages(
    service,
    pageSize,
    about,
    onFailure,
    idOf,
  );
  const isEmpty = rows.length === 0;
  const noticeScroll = useScrollOn(retry);

  function refresh() {
    onUpdateData();
    restart();
  }
  useImperativeHandle(ref, () => ({ onRefresh: refresh }));

  function scroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    noticeScroll(event);
    list.onScroll?.(event);
  }

  const again = failed ? <RetryLink onPress={isEmpty ? refresh : retry} style={styles.again} /> : null;
  const noData = (
    <>
      <BodyText
        align="center"
        color={Colors.warmGray}
        text={failed ? getText('upps') : emptyText}
        style={styles.noData}
      />
      {again}
    </>
  );
  const end = (
    <View style={{ minHeight: endRoom }}>
      {fetching ? (
        <View style={styles.next}>
          <Loader visible backgroundColor={Colors.transparent} testID="ContainerParent.loader" />
        </View>
      ) : (
        again
      )}
    </View>
  );
  const List = (animatable ? AnimatedFlashList : FlashList) as typeof FlashList;

  return frame(
    <RefreshArea onRefresh={refresh}>
      {(refreshControl) => (
        <List<Row>
          {...flashListProps}
          nestedScrollEnabled
          // The list renders ahead of what is in view, so it needn't know its position in every frame.
          scrollEventThrottle={animatable ? 1 : 32}
          renderScrollComponent={animatable ? undefined : SteppedScrollView}
          drawDistance={500}
          ItemSeparatorComponent={withSeparator ? RowSeparator : undefined}
          ListEmptyComponent={complete || failed ? noData : placeholder?.(restart)}
          ListFooterComponent={isEmpty ? null : end}
          {...list}
          onScroll={animatable ? list.onScroll : scroll}
          data={rows}
          refreshControl={refreshControl}
          onEndReached={askNext}
          onEndReachedThreshold={customOnEndReachedThreshold}
          style={[{ backgroundColor }, list.style]}
        />
      )}
    </RefreshArea>,
    fetching && isEmpty && !placeholder,
  );
}

const RowSeparator = () => <Separator style={styles.separator} />;

const styles = StyleSheet.create({
  separator: { width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 },
  noData: { margin: 32 },
  next: { height: 56 },
  again: { paddingVertical: 16 },
});
