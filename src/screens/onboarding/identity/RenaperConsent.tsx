import { StyleSheet, View } from 'react-native';

import { AppPicture, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const small = { size: FontSizes.eleven, color: Colors.newGray } as const;

/** A note that applicants, by going on, agree to a check of their data against the public register. */
export const RenaperConsent = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <AppPicture name="sid_didi" width={40} height={50} />
    <TextView {...small} onPress={onPress} accessibilityRole="link" style={styles.text}>
      {getText('OB.step1.renaperInfo1')}
      <TextView {...small} color={Colors.dodgerBlue} text={getText('OB.step1.renaperInfo2')} />
      {getText('OB.step1.renaperInfo3')}
      <TextView {...small} bold text={getText('OB.step1.renaper')} />
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, paddingVertical: 8 },
});
