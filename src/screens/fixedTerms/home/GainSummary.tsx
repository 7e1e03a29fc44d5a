import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Zivu } from '@/components';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';

type Props = { title: string; value: string };

export function GainSummary({ title, value }: Props) {
  const mask = useAmountMask();
  return (
    <View accessible style={styles.row}>
      <SecondLine color={Colors.white} text={title} style={styles.title} />
      <Zivu name="arrowUp" size={16} stroke={Colors.white} />
      <Title color={Colors.white} text={mask(value)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  title: { flexGrow: 1 },
});
