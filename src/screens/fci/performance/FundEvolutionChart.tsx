import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, FciMessageModal, LineChart, SecondLine, Title, Touchable, Zivu } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { EUnitTimeHistoricalGeneral } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import type { FciHistoricalPoint } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';

import { Box } from '../fund/Box';
import { InfoButton } from '../InfoButton';
import { fundSeries, sampleSeries, wholeTicks, writeTick } from './fundSeries';

type Props = {
  /** The gain or loss of the last day. */
  performanceAmount: number | undefined;
  response: readonly FciHistoricalPoint[] | undefined;
  unit: EUnitTimeHistoricalGeneral;
  onFrecuencyChange: (unit: EUnitTimeHistoricalGeneral) => void;
  symbol: string;
};

/** The chart of what the customer's holding was worth. Pressing a point shows its value. */
export function FundEvolutionChart({
  performanceAmount = 0,
  response = [],
  unit,
  onFrecuencyChange,
  symbol,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const [selected, setSelected] = useState<number>();
  const points = fundSeries(response, unit, symbol);
  const values = points.map(({ value }) => value);
  const reach = [Math.min(...values) / 2, Math.max(...values) * 1.5];
  const picked = points[selected ?? -1];
  const isDown = performanceAmount < 0;

  function choose(next: EUnitTimeHistoricalGeneral) {
    setSelected(undefined);
    onFrecuencyChange(next);
  }

  return (
    <View style={styles.evolution}>
      <View style={styles.line}>
        <Title accessibilityRole="header" text={getText('fci.evolution')} />
        <InfoButton about={getText('fci.evolution')} onPress={() => setOpen(true)} />
      </View>
      <Box style={styles.card}>
        <View accessible style={styles.day}>
          <Zivu name={isDown ? 'down' : 'up'} size={24} stroke={isDown ? Colors.error : Colors.greenGoal2} />
          <View>
            <Title
              bold
              size={FontSizes.fontBigMedium}
              color={Colors.greenGoal2}
              text={Formatter.currency(performanceAmount, symbol)}
            />
            <SecondLine text={getText('fci.last24Hours')} />
          </View>
        </View>
        {points.length > 0 ? (
          <LineChart
            accessibilityLabel={getText('fci.evolution')}
            points={points}
            selected={selected}
            onSelect={setSelected}
            writeTick={writeTick}
            ticks={wholeTicks(reach)}
            reach={reach}
          />
        ) : (
          <View aria-hidden pointerEvents="none">
            <LineChart
              accessibilityLabel={getText('fci.evolution')}
              points={sampleSeries(unit)}
              selected={undefined}
              onSelect={noop}
              writeTick={writeTick}
              ticks={[]}
              reach={[13, 44]}
              color={Colors.grayAlto}
            />
          </View>
        )}
        <View style={styles.line}>
          {Object.values(EUnitTimeHistoricalGeneral).map((each) => (
            <Touchable
              key={each}
              {...switchedOn(each === unit)}
              hitSlop={6}
              onPress={() => choose(each)}
              style={styles.chip}
              testID={`FundEvolutionChart.${each}`}
            >
              <SecondLine medium color={Colors.mineShaft} text={getText(`fci.frecuencyGeneral.${each}`)} />
            </Touchable>
          ))}
        </View>
      </Box>
      {picked ? (
        <Box inLine style={styles.picked}>
          <BodyText text={picked.name} style={styles.name} />
          <Title color={Colors.greenGoal2} text={picked.text} testID="FundEvolutionChart.amount" />
        </Box>
      ) : null}
      <FciMessageModal
        visible={isOpen}
        title={getText('fci.modalMsg.faqEvolution.title')}
        subtitle={getText('fci.modalMsg.faqEvolution.subtitle')}
        firstButtonText={getText('back')}
        firstButtonAction={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  evolution: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: { gap: 12 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  chip: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.inputBackgroundGray,
  },
  picked: { paddingVertical: 12 },
  name: { flexGrow: 1 },
});
