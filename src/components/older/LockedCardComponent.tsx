import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  showText?: boolean;
  showDidi?: boolean;
  /** Diameter of the ring. */
  size?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A mark on a card that can't be used. */
export const LockedCardComponent = ({
  showText = true,
  showDidi = true,
  size = 30,
  fontSize = FontSizes.fontSubTitle,
  style,
}: Props) => (
  <View style={[styles.badge, style]}>
    {showDidi ? (
      <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }]}>
        <TextView bold maxFontSizeMultiplier={1} size={size / 2} color={Colors.banelcoRed} text="!" />
      </View>
    ) : null}
    {showText ? <TextView size={fontSize} color={Colors.banelcoRed} text={getText('card.locked')} /> : null}
  </View>
);

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: Colors.banelcoRed },
});
