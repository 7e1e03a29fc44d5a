import { StyleSheet } from 'react-native';

import { BodyText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciTenureItem } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { Box } from '../fund/Box';
import { Pill } from '../Pill';

type Props = { order: FciTenureItem; symbol: string };

/** An order that the bank is still processing: money on its way into a fund or out of it. */
export function OrderUnderWay({ order: { investmentAmount = 0 }, symbol }: Props) {
  const isRescue = investmentAmount < 0;
  return (
    <>
      <Box inLine label={getText(isRescue ? 'fci.youWithdrew' : 'fci.moneyInTheBottom')}>
        <Title
          bold
          size={FontSizes.fontBigMedium}
          text={Formatter.currency(Math.abs(investmentAmount), symbol)}
        />
      </Box>
      <Box style={styles.state}>
        <Pill
          text={getText(isRescue ? 'fci.withdrawalInProcess' : 'fci.investmentInProgress')}
          color={Colors.brandBlue}
          background={`${Colors.dodgerBlue}33`}
        />
        <BodyText
          text={getText(
            isRescue ? 'fci.weHaveProccesYourWithdrawalOrden' : 'fci.weHaveProccesYourInvestmentOrden',
          )}
        />
      </Box>
    </>
  );
}

const styles = StyleSheet.create({ state: { alignItems: 'flex-start', gap: 12 } });
