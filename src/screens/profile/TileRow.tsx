import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItem2 } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  title: string;
  subtitle?: string | undefined;
  /** An icon, drawn on a grey tile. */
  drawing: ReactNode;
  tileSize?: number;
  /** Whether to draw an arrow, which says that another page opens. Default: `true`. */
  chevron?: boolean;
  onPress: () => void;
  testID?: string;
};

/** A row of the profile pages, with an icon on its left. */
export const TileRow = ({ drawing, tileSize = 40, chevron = true, ...row }: Props) => (
  <ListItem2
    chevron={chevron}
    left={<View style={[styles.tile, { width: tileSize, height: tileSize }]}>{drawing}</View>}
    style={styles.row}
    subtitleStyle={styles.subtitle}
    {...row}
  />
);

const styles = StyleSheet.create({
  row: { minHeight: 58 },
  subtitle: { fontSize: FontSizes.fontMin, color: Colors.newGray },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.newBackgroundGrey,
  },
});
