import { StyleSheet, View } from 'react-native';

import { DetailRow, Figures, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciFund } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { Box } from '../fund/Box';
import { FundHead } from '../fund/FundHead';
import type { FundOrder } from '../gates/checkOrder';
import { orderKinds } from './orderKinds';

type Props = { order: FundOrder; fund: FciFund | undefined; amount: number; shares: number; symbol: string };

/** The amount of an order, its fund, and the number of shares at today's price. */
export const ConfirmationHead = ({ order, fund, amount, shares, symbol }: Props) => (
  <View style={styles.head}>
    <FundHead species={fund?.species} name={fund?.name} />
    <Box label={getText(orderKinds[order].amount)} style={styles.amount}>
      <Figures bold align="center" color={Colors.greenGoal2} text={Formatter.currency(amount, symbol)} />
    </Box>
    <Title accessibilityRole="header" text={getText('fci.resume')} />
    <Box style={styles.rows}>
      {order === 'rescue' ? (
        <DetailRow title={getText('fci.accreditation')} description={getText('fci.immediate')} />
      ) : null}
      <DetailRow title={getText('fci.estimatedShares')} description={shares.toFixed(6)} />
      <DetailRow
        title={getText('fci.estimatedPrice')}
        description={Formatter.currency(fund?.fundDetail.sharePrice, symbol, 5)}
      />
    </Box>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 16 },
  amount: { alignItems: 'center' },
  rows: { gap: 0, paddingVertical: 8 },
});
