import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  image: PictureName;
  text: string;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** A button with a picture and a text. */
export function DidiButton({ image, text, onPress = noop, style, testID }: Props) {
  return (
    <Touchable onPress={onPress} testID={testID} style={[styles.row, style]}>
      <AppPicture name={image} size={32} />
      <View style={styles.text}>
        <TextView medium text={text} size={FontSizes.fontBigMedium} color={Colors.dodgerBlue} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { flexShrink: 1 },
});
