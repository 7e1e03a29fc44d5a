import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineChart, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { CryptoPricePoint } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { priceLabels } from './priceLabels';
import { writePrice } from './writePrice';

type Props = {
  points: readonly CryptoPricePoint[];
  height?: number;
  backgroundColor?: string;
  color?: string;
  testID: string;
};

/** The height of the space below the chart, where the price of a pressed point appears. */
const SLOT = 36;

/** The chart of a coin's price. */
export function CryptoPriceChart({
  points,
  height = 200,
  backgroundColor = Colors.white,
  color = Colors.paleOrange,
  testID,
}: Props) {
  const [selected, setSelected] = useState<number>();
  const prices = points.map(({ averagePrice }) => Number(averagePrice));
  const picked = prices[selected ?? -1];
  return (
    <View style={{ height, backgroundColor }} testID={testID}>
      <LineChart
        accessibilityLabel={getText('crypto.coin.price')}
        points={points.map(({ date }, index) => ({
          value: prices[index] ?? 0,
          name: Formatter.dateWithHour(date),
          text: writePrice(prices[index] ?? 0),
        }))}
        selected={selected}
        onSelect={setSelected}
        ticks={priceLabels(prices)}
        writeTick={writePrice}
        baseLine={false}
        color={color}
        height={height - SLOT}
      />
      <View style={styles.slot}>
        {picked === undefined ? null : <Title align="center" text={writePrice(picked)} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ slot: { height: SLOT, justifyContent: 'center' } });
