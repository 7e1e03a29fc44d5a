import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DetailRow, LineChart } from '@/components';
import type { ChartPoint } from '@/components/charts/ChartPoint';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

const months = ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun', 'Jul', 'Ago', 'Sep', 'Oct', 'Nov', 'Dic'];

const monthly = (values: number[]): ChartPoint[] =>
  values.map((value, index) => ({
    value,
    label: `${months[index % 12]} 26`,
    name: `Mes ${index + 1}`,
    text: Formatter.currency(value, '$', 2),
  }));
const inThousands = (value: number) => (value >= 1000 ? `${Math.round(value / 1000)}k` : String(value));

const fund = [268_400, 291_900, 334_700, 376_214.08, 418_652.37];
const coin = [
  5.3, 5.34, 5.22, 5.2, 5.26, 5.25, 5.44, 5.48, 5.41, 5.42, 5.6, 5.72, 5.58, 5.5, 5.53, 5.65, 5.96,
];

function Sample({ title, ...chart }: { title: string } & Partial<Parameters<typeof LineChart>[0]>) {
  const [selected, setSelected] = useState<number>();
  const point = chart.points?.[selected ?? -1];
  return (
    <View>
      <SectionTitle title={title} />
      <View style={[GlobalStyles.card, styles.card]}>
        <LineChart
          accessibilityLabel={title}
          points={[]}
          writeTick={inThousands}
          {...chart}
          selected={selected}
          onSelect={setSelected}
        />
        {point ? <DetailRow title={point.name} description={point.text} /> : null}
      </View>
    </View>
  );
}

export default function Section() {
  const [low, high] = [5_200_000, 5_960_000];
  const quarter = (high - low) / 4;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Sample title="Un fondo" points={monthly(fund)} reach={[134_200, 627_978]} />
      <Sample
        title="Una moneda"
        points={monthly(coin.map((value) => value * 1_000_000)).map(({ label, ...point }) => point)}
        ticks={[0, 1, 2, 3, 4].map((step) => high - step * quarter)}
        reach={[low - quarter]}
        writeTick={(value) => Formatter.currency(value, '$ ', 2)}
        baseLine={false}
        color={Colors.paleOrange}
        height={200}
      />
      <Sample
        title="Un año"
        points={monthly([12, 11, 11, 8, 8, 8, 5, 0.4, 0.2, 0.1, 0.1, 0])}
        writeTick={String}
      />
      <Sample title="Sin cambios" points={monthly([1500, 1500, 1500])} />
      <Sample title="Todo en cero" points={monthly([0, 0, 0, 0])} />
      <Sample title="Un solo valor" points={monthly([1500])} />
      <Sample title="Sin valores" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, backgroundColor: Colors.cardBackgroundGray },
  card: { gap: 8, padding: 16 },
});
