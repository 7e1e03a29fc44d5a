import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { TextView } from './TextView';

type Props = {
  textPartOne?: string;
  /** Text of the link that calls `onPressTermAndCond`. */
  textPartTwo?: string;
  textPartThree?: string;
  /** Text of the link that calls `onPressPriceAnnexes`. */
  textPartFour?: string;
  onPressTermAndCond?: () => void;
  onPressPriceAnnexes?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: {
    textAlign?: 'left' | 'center' | 'right';
    medium?: boolean;
    fontSize?: number;
    color?: string;
  };
};

/** The terms that customers accept by going on, with links to the documents. */
export function TermAndCond({
  textPartOne,
  textPartTwo,
  textPartThree,
  textPartFour,
  onPressTermAndCond = noop,
  onPressPriceAnnexes = noop,
  style,
  textStyle: { textAlign = 'center', medium = true, fontSize = FontSizes.fontMin, color } = {},
}: Props) {
  const plain = { medium, size: fontSize, color: color ?? Colors.newGray };
  const link = {
    bold: true,
    size: fontSize,
    color: color ?? Colors.mineShaft,
    accessibilityRole: 'link',
    style: styles.link,
  } as const;
  return (
    <View style={[styles.line, style]}>
      <TextView {...plain} align={textAlign}>
        {textPartOne}
        {textPartTwo ? <TextView {...link} text={textPartTwo} onPress={onPressTermAndCond} /> : null}
        {textPartThree}
        {textPartFour ? <TextView {...link} text={textPartFour} onPress={onPressPriceAnnexes} /> : null}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16 },
  link: { textDecorationLine: 'underline' },
});
