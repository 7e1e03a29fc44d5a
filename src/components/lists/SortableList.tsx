import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Movable } from '@/components/modals/Movable';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { moveItem } from './sorting';
import { stepByKeys } from './stepByKeys';
import { useSorting } from './useSorting';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Returns the item's name for screen readers. */
  nameOf: (item: Item) => string;
  /** Returns whether the customer can move the item. Others can still pass it. */
  canMove?: ((item: Item) => boolean) | undefined;
  onSorted: (items: Item[]) => void;
  /** Renders a row, which must show `handle`. `lifted` is `true` while the row is dragged. */
  renderItem: (item: Item, handle: ReactNode, lifted: boolean) => ReactNode;
};

const always = () => true;

/** A short list that the customer puts in order, by finger, mouse or keyboard. */
export function SortableList<Item>({
  items,
  keyOf,
  nameOf,
  canMove = always,
  onSorted,
  renderItem,
}: Props<Item>) {
  const { lifted, rowProps, handleProps } = useSorting(items, keyOf, onSorted);

  function step(from: number, way: -1 | 1) {
    const to = from + way;
    if (to >= 0 && to < items.length) onSorted(moveItem(items, from, to));
  }

  function renderHandle(item: Item, index: number) {
    const place = { name: nameOf(item), place: index + 1, count: items.length };
    if (!canMove(item)) {
      return (
        <View style={styles.handle}>
          <AppPicture name="drag" size={24} tintColor={Colors.grayAlto} />
        </View>
      );
    }
    return (
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={getText('spoken.move', place)}
        {...stepByKeys((way) => step(index, way))}
        {...handleProps(item)}
        style={[styles.handle, styles.movable]}
        testID={`SortableList.handle.${keyOf(item)}`}
      >
        <AppPicture name="drag" size={24} tintColor={Colors.mineShaft} />
      </View>
    );
  }

  return (
    <View>
      {items.map((item, index) => (
        <Movable key={keyOf(item)} {...rowProps(item)} style={keyOf(item) === lifted && styles.lifted}>
          {renderItem(item, renderHandle(item, index), keyOf(item) === lifted)}
        </Movable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  /** Without this a browser would scroll the page under the finger. */
  movable: { touchAction: 'none', cursor: 'grab' } as unknown as ViewStyle,
  lifted: { zIndex: 1 },
});
