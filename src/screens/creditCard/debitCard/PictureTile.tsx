import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

/** The drawing at the beginning of a row. */
export const PictureTile = ({ name, faint = false }: { name: PictureName; faint?: boolean }) => (
  <View style={[styles.tile, faint && styles.faint]}>
    <AppPicture name={name} size={22} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  faint: { opacity: 0.5 },
});
