import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BottomModal,
  DetailRow,
  Heading,
  MyButton,
  SecondLine,
  TextView,
  Title,
  Touchable,
  Zivu,
} from '@/components';
import { getText } from '@/i18n/getText';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

import { isPurchase } from '../isPurchase';
import { movementAmount, unitOf } from '../movementAmount';

type Props = {
  visible: boolean;
  onClose: () => void;
  movement: MepHistoryItem | undefined;
  onPressReceipt: (movement: MepHistoryItem) => void;
};

/** The details of a movement, with its receipt. */
export function MovementDetailModal({ visible, onClose, movement, onPressReceipt }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!movement) return null;
  const unit = unitOf(movement);
  return (
    <BottomModal visible={visible} onClose={onClose} testID="MovementDetailModal">
      <View style={styles.content}>
        <Touchable accessibilityLabel={getText('close')} hitSlop={12} onPress={onClose} style={styles.cross}>
          <Zivu name="cross" size={20} color={Colors.mineShaft} />
        </Touchable>
        <Heading text={getText(isPurchase(movement) ? 'dolarMep.youBoughtMep' : 'dolarMep.youSoldMep')} />
        <View style={styles.row}>
          <TextView
            bold
            size={FontSizes.fontTitle}
            color={Colors.mineShaft}
            style={styles.total}
            text={Formatter.currencyWithSpace(movementAmount(movement), unit)}
          />
          <Touchable
            hitSlop={8}
            onPress={() => onPressReceipt(movement)}
            style={styles.receipt}
            testID="MovementDetailModal.receipt"
          >
            <Zivu name="receipt" size={24} color={Colors.dodgerBlue} />
            <SecondLine color={Colors.dodgerBlue} text={getText('fixedTerms.receipt')} />
          </Touchable>
        </View>
        <View style={styles.box}>
          <Touchable
            aria-expanded={isOpen}
            onPress={() => setOpen(!isOpen)}
            style={styles.boxTitle}
            testID="MovementDetailModal.details"
          >
            <Title style={styles.title} text={getText('dolarMep.details')} />
            <Zivu name={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.mineShaft} />
          </Touchable>
          {isOpen ? (
            <>
              <DetailRow
                title={getText('dolarMep.amount')}
                description={Formatter.currencyWithSpace(movement.amount, unit)}
              />
              <DetailRow
                title={getText('dolarMep.date')}
                description={Formatter.date(movement.operation.created)}
              />
              <DetailRow title={getText('dolarMep.transactionId')} description={movement.ticketId} />
            </>
          ) : null}
        </View>
        <MyButton label={getText('ok')} onPressButton={onClose} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 24 },
  cross: { position: 'absolute', right: 16, top: 16, zIndex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  total: { flexGrow: 1 },
  title: { flex: 1 },
  receipt: { alignItems: 'center' },
  box: { ...frame, paddingHorizontal: 16 },
  boxTitle: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
});
