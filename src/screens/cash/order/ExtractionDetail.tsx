import { StyleSheet, View } from 'react-native';

import { DetailRow, Figures, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { Extraction } from '@/services/CashExtractionService.types';
import Formatter from '@/utils/Formatter';
import { makeNumberAccount } from '@/utils/texts';

type Props = { extraction: Extraction; onRepeat: () => void };

/** The details of a past order of cash, with a button to repeat it. */
export function ExtractionDetail({ extraction, onRepeat }: Props) {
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
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
