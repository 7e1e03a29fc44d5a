import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, TextView } from '@/components';
import { REGRET_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';

import { WhitePage } from '../WhitePage';

/** Explains the legal right to withdraw from a new contract, and opens the web page for it. */
export const RegretProductScreen = () => (
  <WhitePage style={styles.page} testID="RegretProductScreen">
    <TextView
      bold
      align="center"
      accessibilityRole="header"
      color={Colors.mineShaft}
      text={getText('regret.subtitle')}
    />
    <BodyText align="justify" text={getText('regret.legals')} />
    <View style={styles.gap} />
    <MyButton label={getText('regret.continue')} onPressButton={() => void openUrl(REGRET_PAGE)} />
  </WhitePage>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, padding: 16, paddingTop: 24 },
  gap: { flexGrow: 1 },
});
