import { StyleSheet, View } from 'react-native';

import { AppPicture, ListItem2 } from '@/components';
import { Colors } from '@/theme/Colors';

import type { ActionItem } from './ActionItem';

type Props = {
  item: ActionItem;
  didiRight?: boolean;
  /** For actions that can't be undone. */
  redColor?: boolean;
};

/** A row of an account's menu. */
export function MoreActionsItem({ item, didiRight = false, redColor = false }: Props) {
  return (
    <ListItem2
      title={item.name}
      didiRight={didiRight}
      onPress={item.onPressItem}
      testID={item.testID}
      style={styles.row}
      left={
        <View style={[styles.tile, redColor && styles.red]}>
          <AppPicture name={item.didi} size={24} tintColor={redColor ? Colors.white : Colors.mineShaft} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 58 },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.inputBackgroundGray,
  },
  red: { backgroundColor: Colors.grapefruit },
});
