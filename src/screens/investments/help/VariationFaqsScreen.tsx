import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, Heading, LineChart, SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { HelpPage } from './HelpPage';
import { useHistoricalPriceChart } from './useHistoricalPriceChart';
import { VariationBadge } from './VariationBadge';
import { VariationExample } from './VariationExample';

/** The chart's scale always includes these prices, so that a calm week looks calm. */
const REACH = [900, 1300];

const pesos = (amount: number) => Formatter.currency(amount, '$');

/** Explains why the value of the customer's dollars goes up and down. */
export function VariationFaqsScreen({ navigation }: DolarMepScreenProps<'VariationFaqsScreen'>) {
  const { points, today } = useHistoricalPriceChart();
  const [selected, setSelected] = useState<number>();
  const { variationPrice = 0, variationArs = 0 } = today ?? {};
  const picked = points[selected ?? -1];
  return (
    <HelpPage
      button={getText('ok')}
      onPress={() => navigation.navigate('DolarMepMainScreen')}
      testID="VariationFaqsScreen"
    >
      <View>
        <Heading bold align="center" text={getText('dolarMep.variationFaqs.question1')} />
        <BodyText align="center" text={getText('dolarMep.variationFaqs.answer1')} />
      </View>
      <View style={[styles.box, styles.row]}>
        <BodyText style={styles.fill} text={getText('dolarMep.variationFaqs.bonus')} />
        <Title text={today?.price ? pesos(today.price) : '-'} />
      </View>
      <View style={styles.box}>
        <View style={styles.row}>
          <Title style={styles.fill} text={getText('dolarMep.variationFaqs.performance')} />
          {today ? (
            <VariationBadge
              isDown={variationPrice < 0}
              text={`${pesos(variationArs)} (${Formatter.currency(variationPrice, '')}%)`}
            />
          ) : null}
        </View>
        <LineChart
          accessibilityLabel={getText('dolarMep.variationFaqs.bonus')}
          points={points}
          selected={selected}
          onSelect={setSelected}
          writeTick={(value) => Formatter.currency(value, '$', 0)}
          reach={REACH}
          height={220}
        />
        {picked ? <DetailRow title={picked.name} description={picked.text} /> : null}
        {today ? (
          <SecondLine
            text={getText('dolarMep.variationFaqs.lastUpdate', { date: Formatter.dateNow('HH:mm:ss') })}
          />
        ) : null}
      </View>
      <View>
        <Heading bold align="center" text={getText('dolarMep.variationFaqs.question2')} />
        <BodyText align="center" text={getText('dolarMep.variationFaqs.answer2')} />
      </View>
      <VariationExample isDown={false} />
      <VariationExample isDown />
    </HelpPage>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  fill: { flexGrow: 1, maxWidth: '100%' },
});
