import { StyleSheet, View } from 'react-native';

import { useLargeLetters } from '@/components/texts/useLargeLetters';

import type { ActionItem } from './ActionItem';
import { HomeMainButton } from './HomeMainButton';

const WIDEST = 4;

/** The round buttons of an account page, in columns that suit how many there are. */
export function ActionGrid({ items }: { items: readonly ActionItem[] }) {
  const widest = useLargeLetters() ? WIDEST / 2 : WIDEST;
  const rows = Math.ceil(items.length / widest);
  const columns = Math.ceil(items.length / rows);
  return (
    <View style={styles.grid}>
      {items.map((item) => (
        <View key={item.name} style={{ width: `${100 / columns}%` }}>
          <HomeMainButton item={item} marginTop={8} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: -8 },
});
