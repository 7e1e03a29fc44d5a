import { StyleSheet, View } from 'react-native';

import { SvgDocument } from '@/components/drawings/SvgDocument';
import { Colors } from '@/theme/Colors';

import { CodeBox } from './CodeBox';

const gradient = (name: string, color: string) =>
  `<linearGradient id="${name}"><stop stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0.7"/></linearGradient>`;
const BANDS = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" preserveAspectRatio="none"><defs>${gradient('band', '#353535')}${gradient('strip', '#F8F8F8')}</defs><path d="M0 16H100V36H0Z" fill="url(#band)"/><path d="M6 46H71V66H6Z" fill="url(#strip)"/></svg>`;

/** The back of a debit card: the magnetic band, and the strip for the signature with the code at its end. */
export const CardBack = ({ cvv }: { cvv: string }) => (
  <View style={styles.fill}>
    <SvgDocument source={BANDS} width="100%" height="100%" />
    <View style={styles.code}>
      <CodeBox code={cvv} length={3} color={Colors.mineShaft} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Inside the signature strip. */
  code: {
    position: 'absolute',
    top: '46%',
    right: '29%',
    height: '20%',
    justifyContent: 'center',
    paddingRight: 8,
  },
});
