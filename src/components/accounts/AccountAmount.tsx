import { use } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Figures } from '@/components/texts/Figures';
import { mostEnlarged } from '@/components/texts/mostEnlarged';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = { amount: number /** The currency's code. */; isoName: string; style?: StyleProp<ViewStyle> };

/** A balance on a blue background. Its eye button hides or shows the amounts of all accounts. */
export function AccountAmount({ amount, isoName, style }: Props) {
  const { isVisible, toggleVisibility } = use(UserPreferencesContext);
  const { width } = useWindowDimensions();
  const size = Math.min(FontSizes.fontTitle, Math.round(width / 10 - 15));
  return (
    <View style={[styles.row, style]}>
      <TextView
        medium
        size={FontSizes.fontMin}
        color={Colors.white}
        text={isoName}
        maxFontSizeMultiplier={mostEnlarged}
        style={styles.code}
        testID="isoName"
      />
      <Figures
        semiBold
        size={isVisible ? size : FontSizes.fontSubTitle}
        color={Colors.white}
        text={isVisible ? Formatter.currency(amount, '', 2) : '●●●●'}
        beside={128}
        style={[styles.figures, !isVisible && styles.dots]}
        testID="amount"
      />
      <Touchable
        accessibilityLabel={getText(isVisible ? 'account.spoken.hideAmounts' : 'account.spoken.showAmounts')}
        hitSlop={12}
        onPress={() => void toggleVisibility()}
        testID="eye"
      >
        <Zivu name={isVisible ? 'eyeOpen' : 'eyeClose'} size={20} stroke={Colors.white} testID="eyeDidi" />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Aligns the currency code with the figures, whose line is higher. */
  code: { paddingTop: 4 },
  figures: { lineHeight: 32 },
  dots: { letterSpacing: 3 },
});
