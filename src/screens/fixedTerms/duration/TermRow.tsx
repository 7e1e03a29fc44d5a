import { StyleSheet } from 'react-native';

import { ListItem2, SecondLine, TextView, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

type Props = { row: FixedTermSimulationRow; symbol: string | undefined; onPress: () => void };

/** A row with a term and its payout. The payouts are right-aligned, so that they are easy to compare. */
export const TermRow = ({ row, symbol, onPress }: Props) => (
  <ListItem2
    title={
      <Title size={FontSizes.fontBigMedium}>
        {row.special ? <TextView color={Colors.greenGoal2} text="● " /> : null}
        <Title size={FontSizes.fontBigMedium} text={`${row.term} ${getText('days')}`} />
      </Title>
    }
    additionalData={<SecondLine text={`${getText('fixedTerms.TNA')} ${row.rate}%`} />}
    right={
      <>
        <SecondLine align="right" text={getText('fixedTerms.youGet')} />
        <Title
          align="right"
          size={FontSizes.fontBigMedium}
          text={Formatter.currency(row.capital + row.interests, symbol)}
        />
      </>
    }
    onPress={onPress}
    style={[GlobalStyles.card, styles.card]}
    testID={`TermRow.${row.term}`}
  />
);

const styles = StyleSheet.create({ card: { minHeight: 64 } });
