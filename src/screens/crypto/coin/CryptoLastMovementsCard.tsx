import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The card for the last movements of a coin, or for the link to load them again. */
export const CryptoLastMovementsCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <Title align="center" accessibilityRole="header" text={getText('crypto.coin.lastMovements')} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
});
