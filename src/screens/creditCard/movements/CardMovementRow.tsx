import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardMovement } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

/** "SUPERMERCADO CENTRAL", as the network writes it, is Supermercado central. */
const inSentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** A purchase. */
export const CardMovementRow = ({ movement }: { movement: CardMovement }) => (
  <View accessible style={styles.row}>
    <View style={styles.line}>
      <TextView
        semiBold
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={inSentenceCase(movement.description)}
        style={styles.name}
      />
      <TextView
        medium
        align="right"
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={Formatter.currency(movement.amount, movement.symbol)}
        style={styles.amount}
      />
    </View>
    <TextView size={FontSizes.fontMin} color={Colors.newGray}>
      {movement.pending ? `${getText('creditCardMovements.pending')} - ` : ''}
      {Formatter.date(movement.date)}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: '50%' },
  amount: { marginLeft: 'auto' },
});
