import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { getInitialCharacters } from '@/utils/texts';

type Props = {
  name?: string | null | undefined;
  size?: number | undefined;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A person's initials. Hidden from screen readers, because the full name is always beside them. */
export function InitialCharactersCircle({ name, size = FontSizes.fontSubTitle, style, textStyle }: Props) {
  return (
    <View style={[styles.circle, style]} aria-hidden>
      <TextView
        bold
        size={size}
        color={Colors.mineShaft}
        text={getInitialCharacters(name).slice(0, 2)}
        maxFontSizeMultiplier={1}
        style={textStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.borderGrey,
  },
});
