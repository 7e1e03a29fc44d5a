import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type DetailRowProps = {
  title: string;
  description?: string | undefined;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/**
 * A label and its value on one line; a value that doesn't fit goes below, still at the right. New code takes
 * this one, not `Detail`.
 */
export function DetailRow({ title, description, titleStyle, descriptionStyle }: DetailRowProps) {
  return (
    <View style={styles.row} accessible>
      <TextView size={FontSizes.fontSubTitle} color={Colors.newGray} style={titleStyle} text={title} />
      <TextView
        medium
        align="right"
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        style={[styles.value, descriptionStyle]}
        text={description}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 40,
    paddingVertical: 8,
    columnGap: 16,
  },
  /** Lets a long value wrap: a CBU in large text is wider than the screen. */
  value: { flexGrow: 1, maxWidth: '100%' },
});
