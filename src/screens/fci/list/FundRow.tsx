import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItem2, SecondLine, Title, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciFund } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { FciDidiComponent } from '../FciDidiComponent';
import { PerformanceComponent } from '../PerformanceComponent';
import { riskOf } from '../riskOf';

type Props = {
  fund: FciFund;
  /** Default: the year's performance, with two decimals. */
  performance?: ReactNode;
  onPress: () => void;
};

/** A row of the list of funds. */
export function FundRow({
  fund,
  performance = <PerformanceComponent performant={fund.fundDetail.yearPerformant} />,
  onPress,
}: Props) {
  const { word, didi } = riskOf(fund.fundRisk);
  return (
    <ListItem2
      chevron
      left={<FciDidiComponent name={fund.species} />}
      title={<Title text={fund.name} />}
      additionalData={
        <>
          <SecondLine text={getText('fci.immediateAccreditation')} />
          <View style={styles.risk}>
            <SecondLine text={`${getText('fci.fund')} ${word}`} />
            <Zivu name={didi} size={20} stroke={Colors.newGray} />
          </View>
        </>
      }
      right={performance}
      onPress={onPress}
      style={GlobalStyles.card}
      testID={`FundRow.${fund.species}`}
    />
  );
}

const styles = StyleSheet.create({
  risk: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
