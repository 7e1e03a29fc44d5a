import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { SecondLine } from '@/components';
import { spokenAs } from '@/components/texts/spokenAs';
import { getText } from '@/i18n/getText';

const WORDMARK =
  'M2 14V6M2 10Q2.4 6 6.6 6M10 14V6M14.2 6V17M25.8 14V6M14.2 10A3.8 3.8 0 1 0 21.8 10A3.8 3.8 0 1 0 14.2 10M28.2 10A3.8 3.8 0 1 0 35.8 10A3.8 3.8 0 1 0 28.2 10';
const COLOR = '#A317AF';

/** The line that names the partner who keeps and trades the coins. */
export const PoweredByPartner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <View accessible {...spokenAs(`${getText('crypto.partner.poweredBy')} Ripio`)} style={styles.line}>
      <SecondLine text={getText('crypto.partner.poweredBy')} />
      <Svg width={37} height={18} viewBox="0 0 37 18" fill="none">
        <Path d={WORDMARK} stroke={COLOR} strokeWidth={2.2} strokeLinecap="round" />
        <Circle cx={10} cy={2} r={1.4} fill={COLOR} />
        <Circle cx={25.8} cy={2} r={1.4} fill={COLOR} />
      </Svg>
    </View>
    <SecondLine align="center" text={getText('crypto.partner.legal')} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: '#F2F2F2' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
