import { ScrollView, StyleSheet } from 'react-native';

import { SecondLine, Touchable, Zivu } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { FundRiskEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { riskOf } from '../riskOf';
import { chooseRisk, isAll } from './riskChoice';

type Props = { filter: readonly FundRiskEnum[]; setFilter: (chosen: FundRiskEnum[]) => void };

/** The chips that filter the funds by risk. */
export const FciRiskFilter = ({ filter, setFilter }: Props) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {(['all', ...Object.values(FundRiskEnum)] as const).map((risk) => {
      const isOn = risk === 'all' ? isAll(filter) : filter.includes(risk);
      return (
        <Touchable
          key={risk}
          {...switchedOn(isOn)}
          hitSlop={6}
          onPress={() => setFilter(chooseRisk(filter, risk))}
          style={[styles.chip, isOn && styles.on]}
          testID={`FciRiskFilter.${risk}`}
        >
          <SecondLine
            medium
            color={Colors.mineShaft}
            text={risk === 'all' ? getText('all') : riskOf(risk).word}
          />
          {isOn ? <Zivu name="cross" size={12} stroke={Colors.mineShaft} /> : null}
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.borderGrey,
  },
  on: { borderColor: Colors.greenGoal2, backgroundColor: Colors.white },
});
