import { StyleSheet, View } from 'react-native';

import { AppPicture, ListItem2, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';

import type { ActionItem } from './ActionItem';

type Props = {
  item: ActionItem;
  didiRight?: boolean;
  /** For what can't be taken back. */
  redColor?: boolean;
  isDidi?: boolean;
};

/** A row of an account's menu. */
export function MoreActionsItem({ item, didiRight = false, redColor = false, isDidi = item.isDidi }: Props) {
  const color = redColor ? Colors.white : Colors.mineShaft;
  return (
    <ListItem2
      title={item.name}
      didiRight={didiRight}
      onPress={item.onPressItem}
      testID={item.testID}
      style={styles.row}
      left={
        <View style={[styles.tile, redColor && styles.red]}>
          {isDidi ? (
            <Zivu name={item.didi as DrawingName} size={27} stroke={color} />
          ) : (
            <AppPicture name={item.didi as PictureName} size={24} tintColor={color} />
          )}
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
