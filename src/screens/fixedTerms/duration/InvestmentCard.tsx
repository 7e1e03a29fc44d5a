import { StyleSheet, View } from 'react-native';

import { BodyText, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

type Props = { amount: number; symbol: string | undefined };

export const InvestmentCard = ({ amount, symbol }: Props) => (
  <View accessible style={[GlobalStyles.card, styles.card]}>
    <BodyText text={getText('fixedTerms.pendings.youAreInvesting')} />
    <TextView
      bold
      align="right"
      size={FontSizes.twenty}
      color={Colors.greenGoal2}
      text={Formatter.currencyWithSpace(amount, symbol)}
      style={styles.amount}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, padding: 16 },
  amount: { flexGrow: 1 },
});
