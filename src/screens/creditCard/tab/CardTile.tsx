import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { onPress: () => void; disabled?: boolean; testID?: string; children: ReactNode };

/** A card of the customer's as one white tile: its figures, and the card itself beside them. */
export const CardTile = ({ onPress, disabled = false, testID, children }: Props) => (
  <View style={[GlobalStyles.card, styles.tile]}>
    <Touchable disabled={disabled} onPress={onPress} testID={testID} style={styles.row}>
      {children}
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  tile: { marginHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 112, padding: 16 },
});
