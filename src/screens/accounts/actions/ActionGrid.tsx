import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Skeleton } from '@/components';
import { Colors } from '@/theme/Colors';

import type { ActionItem } from './ActionItem';
import { HomeMainButton } from './HomeMainButton';

/** Minimum width for the longest name, at the default font size. */
const COLUMN_WIDTH = 66;

/** The round buttons of an account page, evenly spread over the rows. `undefined` items show a placeholder. */
export function ActionGrid({ items }: { items: readonly (ActionItem | undefined)[] }) {
  const { width, fontScale } = useWindowDimensions();
  const widest = Math.min(4, Math.floor(width / (COLUMN_WIDTH * fontScale)));
  const rows = Math.ceil(items.length / widest);
  const columns = Math.ceil(items.length / rows);
  return (
    <View style={styles.grid}>
      {items.map((item) => (
        <View key={item?.name ?? 'unknown'} style={{ width: `${100 / columns}%` }}>
          {item ? (
            <HomeMainButton item={item} marginTop={8} />
          ) : (
            <Skeleton
              width={40}
              height={40}
              radius={20}
              color={Colors.whiteTransparent}
              style={styles.unknown}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
  unknown: { alignSelf: 'center', marginTop: 8 },
});
