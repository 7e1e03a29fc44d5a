import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModalMultiple, Heading, SecondLine, TextView, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { TermDetails } from '../TermDetails';
import { paidOf } from './paidOf';

type Props = {
  fixedTerm: FixedTerm;
  showDetailsModal: boolean;
  onClose: () => void;
  openPdfFile: () => void;
};

export function FixedTermDetailsModal({ fixedTerm, showDetailsModal, onClose, openPdfFile }: Props) {
  const { label: paidLabel, amount: paid } = paidOf(fixedTerm);
  return (
    <BottomModalMultiple
      visible={showDetailsModal}
      showGreyHeader={false}
      onClose={onClose}
      testID="FixedTermDetailsModal"
    >
      <View style={styles.content}>
        <Touchable accessibilityLabel={getText('close')} hitSlop={10} onPress={onClose} style={styles.close}>
          <Zivu name="close" size={24} color={Colors.mineShaft} />
        </Touchable>
        <Heading accessibilityRole="header" text={getText('fixedTerms.title')} />
        <BodyText text={paidLabel.toLowerCase()} />
        <View style={styles.row}>
          <View accessible style={styles.amount}>
            <BodyText text={fixedTerm.currencyCode} />
            <TextView
              bold
              size={FontSizes.fontTitle}
              color={Colors.mineShaft}
              text={Formatter.currencyWithSpace(paid, '').trim()}
            />
          </View>
          <Touchable onPress={openPdfFile} style={styles.receipt} testID="FixedTermDetailsModal.receipt">
            <Zivu name="receipt" size={32} stroke={Colors.dodgerBlue} />
            <SecondLine color={Colors.mineShaft} text={getText('fixedTerms.receipt')} />
          </Touchable>
        </View>
        <TermDetails
          currency={fixedTerm.currencyCode}
          days={fixedTerm.period}
          start={fixedTerm.creationDate}
          end={fixedTerm.expirationDate}
          rate={fixedTerm.tna}
          paidLabel={paidLabel}
          paid={paid}
          instruction={fixedTerm.instruction}
        />
      </View>
    </BottomModalMultiple>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingBottom: 24 },
  close: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  amount: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 8 },
  receipt: { alignItems: 'center', minWidth: 88 },
});
