import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, SwitchItem, useLargeLetters } from '@/components';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = {
  shortcut: ShortcutItem;
  /** The part of the row by which the customer drags it. */
  handle: ReactNode;
  lifted: boolean;
  onToogle: () => void;
};

/** A shortcut that can be moved and switched on and off. */
export function ShortcutSortRow({ shortcut, handle, lifted, onToogle }: Props) {
  const largeLetters = useLargeLetters(); // the words need the picture's room
  return (
    <SwitchItem
      title={shortcut.description.replaceAll('\n', ' ')}
      active={shortcut.enabled}
      onToogle={onToogle}
      style={[styles.row, lifted && [GlobalStyles.card, styles.lifted]]}
      left={
        <View style={styles.left}>
          {handle}
          {largeLetters ? null : (
            <View style={styles.tile}>
              <AppPicture name={shortcut.imageUrl as PictureName} size={24} tintColor={Colors.mineShaft} />
            </View>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingLeft: 4, borderWidth: 1, borderColor: Colors.transparent },
  lifted: { marginHorizontal: 16, borderColor: Colors.borderGrey },
  left: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tile: {
    width: 32,
    height: 32,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray,
  },
});
