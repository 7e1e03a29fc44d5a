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

import { ListCell } from './ListCell';
import { RefreshArea } from './RefreshArea';
import { SteppedScrollView } from './SteppedScrollView';
import { type PageService, usePages } from './usePages';
import { useScrollOn } from './useScrollOn';

export type PagedListHandle = {
  /** Begins anew with the first page, as pulling the list down does. */
  onRefresh(): void;
};

export type PagedListProps<Row> = Omit<FlashListProps<Row>, 'data' | 'onRefresh' | 'refreshing'> & {
  ref?: Ref<PagedListHandle>;
  service: PageService<Row>;
  /** Rows of a full page: a shorter one is the last. */
  pageSize: number;
  /** What the rows are about: when it changes, the list begins anew. */
  about?: unknown;
  /** Says that there is nothing. */
  emptyText?: string | undefined;
  /** Stands for the first rows while they are on their way, in place of a cover over the list. */
  placeholder?: ReactElement | undefined;
  withSeparator?: boolean | undefined;
  /** Says that a page couldn't be had, as in `useAnswer`. The list itself offers to ask again. */
  onFailure?: (() => void) | undefined;
  /** Told before the list empties to begin anew. */
  onUpdateData?: (() => void) | undefined;
  /** How near the end, in visible lengths of the list, the next page is asked. */
  customOnEndReachedThreshold?: number | undefined;
  /** Lets the scroll position drive animations. */
  animatable?: boolean | undefined;
  /** Without effect: the list draws what is in sight. */
  customInitialNumToRender?: number | undefined;
  /** Without effect. */
  callService?: boolean | undefined;
};

type Props<Row> = PagedListProps<Row> & {
  backgroundColor: string;
  /** Free room after the last row. */
  endRoom: number;
  /** Draws the list and, while nothing is there to be read yet, a cover over it. */
  frame: (list: ReactNode, covered: boolean) => ReactNode;
};

/**
 * What both paged lists are made of. Only a list without rows is covered while a page is on its way: further pages
 * announce themselves below the last row, so that nobody is interrupted while reading.
 */
export function PagedRows<Row>({
  ref,
  service,
  pageSize,
  about,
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
          CellRendererComponent={ListCell}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          // The list draws ahead of what is in sight, so it needn't look at every frame where it is.
          scrollEventThrottle={animatable ? 1 : 32}
          renderScrollComponent={animatable ? undefined : SteppedScrollView}
          drawDistance={500}
          ItemSeparatorComponent={withSeparator ? RowSeparator : undefined}
          ListEmptyComponent={complete || failed ? noData : placeholder}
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
