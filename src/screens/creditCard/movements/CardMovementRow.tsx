import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardMovement } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

/** Turns "SUPERMERCADO CENTRAL", as the card network writes it, into "Supermercado central". */
const inSentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** A row that shows one purchase. */
export const CardMovementRow = ({ movement }: { movement: CardMovement }) => (
  <View accessible style={styles.row}>
    <View style={styles.line}>
      <Title text={inSentenceCase(movement.description)} style={styles.name} />
      <BodyText
        medium
        align="right"
        text={Formatter.currency(movement.amount, movement.symbol)}
        style={styles.amount}
      />
    </View>
    <SecondLine
      text={[movement.pending && getText('creditCardMovements.pending'), Formatter.date(movement.date)]
        .filter(Boolean)
        .join(' - ')}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  name: { flexGrow: 1, flexBasis: '50%' },
  amount: { marginLeft: 'auto' },
});
