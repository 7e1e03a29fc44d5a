import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView, Zivu } from '@/components';
import { spokenAs } from '@/components/texts/spokenAs';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  /** Position. Default: on the top border of the surrounding box. */
  style?: StyleProp<ViewStyle>;
  color?: string;
};

/** The line that says who runs the wallet. */
export const TextWithDidiModo = ({ style = styles.onBorder, color = Colors.mineShaft }: Props) => (
  <View accessible {...spokenAs(`${getText('modo.operativeProvidedBy')} MODO`)} style={[styles.row, style]}>
    <TextView
      medium
      size={FontSizes.fontMin}
      color={color}
      maxFontSizeMultiplier={1.3}
      text={getText('modo.operativeProvidedBy')}
    />
    <Zivu name="modoLogo" width={40} height={16} color={color} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  onBorder: {
    position: 'absolute',
    top: -10,
    alignSelf: 'center',
    paddingHorizontal: 8,
    backgroundColor: Colors.white,
  },
});
