import { StyleSheet, View } from 'react-native';

import { AppPicture, TextView, Touchable } from '@/components';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

type Props = { shortcut: ShortcutItem; onPress: () => void };

/** A shortcut in `ThunderModal`. */
export function ShortcutButton({ shortcut, onPress }: Props) {
  const { actionType, description, imageUrl, newAction = false } = shortcut;
  return (
    <Touchable onPress={onPress} style={styles.button} testID={`ShortcutButton.${actionType}`}>
      <View style={styles.circle}>
        <AppPicture name={imageUrl as PictureName} size={24} />
        {newAction ? <View style={styles.dot} testID="ShortcutButton.new" /> : null}
      </View>
      <TextView align="center" size={FontSizes.fontMin} color={Colors.mineShaft} text={description} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 8, minHeight: 64, paddingHorizontal: 4 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    position: 'absolute',
    bottom: -7,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.mintyGreen,
  },
});
