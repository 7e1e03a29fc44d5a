import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItem2 } from '@/components/lists/ListItem2';
import { Colors } from '@/theme/Colors';

import { BottomModal } from './BottomModal';

type Props<Item> = {
  visible: boolean;
  items?: readonly Item[] | undefined;
  /** Called with the pressed item. The parent must hide the sheet. */
  onPress: (item: Item) => void;
  onClose: () => void;
  /** Shown below the items, or instead of them. */
  children?: ReactNode;
};

/** A sheet with one framed row for each item. New code takes `SelectorModal`. */
export const ListBottomModal = <Item extends { description: string }>({
  visible,
  items = [],
  onPress,
  onClose,
  children,
}: Props<Item>) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose}>
    <View style={styles.list}>
      {items.map((item, index) => (
        <ListItem2
          // biome-ignore lint/suspicious/noArrayIndexKey: items may bear the same description
          key={index}
          title={item.description}
          onPress={() => onPress(item)}
          style={styles.row}
        />
      ))}
      {children}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  row: { borderWidth: 1, borderColor: Colors.borderGrey },
});
