import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ActionItem } from './ActionItem';
import { HomeMainButton } from './HomeMainButton';

/** The least room for the longest name, in the usual letters. */
const COLUMN_WIDTH = 66;

/** The round buttons of an account page, in columns that suit how many there are. */
export function ActionGrid({ items }: { items: readonly ActionItem[] }) {
  const { width, fontScale } = useWindowDimensions();
  const widest = Math.min(4, Math.floor(width / (COLUMN_WIDTH * fontScale)));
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
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
});
