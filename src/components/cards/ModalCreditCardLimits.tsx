import { StyleSheet, View } from 'react-native';

import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

type Props = { card: CreditCardModel; visible: boolean; onClose: () => void };
type Row = { title: string; inDues: number | undefined; inOnePayment: number | undefined };

const Cell = ({ label, amount }: { label: string; amount: number | undefined }) => (
  <View accessible style={styles.cell}>
    <SecondLine align="center" text={label} />
    <Heading align="center" text={Formatter.currency(amount)} />
  </View>
);

const Pair = ({ title, inDues, inOnePayment }: Row) => (
  <View style={styles.pair}>
    <Title align="center" text={title} />
    <View style={styles.row}>
      <Cell label={getText('creditCard.inDues')} amount={inDues} />
      <Cell label={getText('creditCard.inOnePayment')} amount={inOnePayment} />
    </View>
  </View>
);

/** A sheet with the card's limits, and what is left of them. */
export function ModalCreditCardLimits({ card, visible, onClose }: Props) {
  const [whole, dues, leftWhole, leftDues] = card.limits.map(({ amount }) => amount.value);
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="ModalCreditCardLimits">
      <View style={styles.content}>
        <Pair title={getText('creditCard.limits')} inDues={dues} inOnePayment={whole} />
        <Pair title={getText('creditCard.available')} inDues={leftDues} inOnePayment={leftWhole} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 32 },
  pair: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Half of the row, or all of it for an amount that is wider, as with large letters. */
  cell: {
    flexGrow: 1,
    minWidth: '48%',
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
