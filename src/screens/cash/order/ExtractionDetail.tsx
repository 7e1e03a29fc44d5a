import { StyleSheet, View } from 'react-native';

import { BottomModal, DetailRow, Figures, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { Extraction } from '@/services/CashExtractionService.types';
import Formatter from '@/utils/Formatter';
import { makeNumberAccount } from '@/utils/texts';

type Props = { visible: boolean; extraction: Extraction; onClose: () => void; onRepeat: () => void };

export function ExtractionDetail({ visible, extraction, onClose, onRepeat }: Props) {
  const {
    amount,
    extractionContact: { name, lastName, documentNumber, email },
    operation: { created, subAccount },
  } = extraction;
  const { branch, accountNumber, subAccountNumber } = subAccount;
  const rows = [
    [getText('WOC.date'), Formatter.date(created)],
    [getText('WOC.dni'), documentNumber],
    [getText('WOC.email'), email],
    [getText('WOC.account'), makeNumberAccount(branch, accountNumber, subAccountNumber)],
  ] as const;
  return (
    <BottomModal fullHeight showGreyHeader visible={visible} onClose={onClose} testID="ExtractionDetail">
      <View style={styles.sheet}>
        <View>
          <Figures bold align="center" text={Formatter.currency(amount)} />
          <Heading align="center" text={`${name} ${lastName}`} />
        </View>
        <View>
          {rows.map(([label, value]) => (
            <DetailRow key={label} title={label} description={value} />
          ))}
        </View>
        <MyButton label={getText('WOC.repeatExtraction')} onPressButton={onRepeat} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
