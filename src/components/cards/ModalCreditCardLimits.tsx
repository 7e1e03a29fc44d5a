import { StyleSheet, View } from 'react-native';

import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

type Props = { card: CreditCardModel; visible: boolean; onClose: () => void };
type Row = { title: string; inDues: number | undefined; inOnePayment: number | undefined };

function Cell({ label, amount }: { label: string; amount: number | undefined }) {
  const hasOwnLine = useLargeLetters();
  return (
    <View accessible style={[styles.cell, hasOwnLine && styles.wide]}>
      <SecondLine align="center" text={label} />
      <Heading align="center" text={Formatter.currency(amount)} />
    </View>
  );
}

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
  cell: {
    flexGrow: 1,
    flexBasis: 140,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  wide: { flexBasis: '100%' },
});
