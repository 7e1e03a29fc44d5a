import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { CryptoLastMovementsList, type CryptoLastMovementsProps } from './CryptoLastMovementsList';

export const CryptoLastMovementsCard = (props: CryptoLastMovementsProps) => (
  <View style={styles.card}>
    <Title align="center" accessibilityRole="header" text={getText('crypto.coin.lastMovements')} />
    <CryptoLastMovementsList {...props} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
});
