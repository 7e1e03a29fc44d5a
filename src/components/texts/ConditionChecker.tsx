import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView } from './TextView';

type Props = { text?: string | undefined; enabled?: boolean | undefined; style?: StyleProp<ViewStyle> };

/** A rule that turns green when it is met. */
export function ConditionChecker({ text = ' ', enabled = false, style }: Props) {
  const backgroundColor = enabled ? Colors.springGreen : Colors.grayAlto;
  return (
    <View
      accessible
      role="checkbox"
      aria-checked={enabled}
      aria-disabled
      aria-label={text}
      tabIndex={-1} // a rule can't be pressed, so Tab skips it
      style={styles.row}
    >
      <View style={[styles.circle, { backgroundColor }, style]}>
        <AppPicture name="ic_chekec_small_transparent" size={18} tintColor={Colors.black} />
      </View>
      <View style={styles.text}>
        <TextView text={text} size={FontSizes.fontSubTitle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  circle: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
