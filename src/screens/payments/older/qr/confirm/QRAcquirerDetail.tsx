import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { QRAcquirer } from '@/services/DebinQRService.types';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

/** The shop's name and account, and the date of the payment. */
export function QRAcquirerDetail({ acquirer }: { acquirer: QRAcquirer }) {
  const [today] = useState(() => Formatter.dateCompleteYear(bankToday()));
  const rows = [
    [getText('qr.confirmQR.detail.name'), acquirer.name],
    [getText('qr.confirmQR.detail.date'), today],
    [getText('qr.confirmQR.detail.cuit'), acquirer.identificationNumber],
    [getText('qr.confirmQR.detail.cvu'), acquirer.accountNumber],
  ] as const;
  return (
    <View style={styles.card}>
      {rows.map(([label, value]) => (
        <View key={label} accessible>
          <SecondLine text={label} />
          <Title text={value} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, gap: 12, padding: 16, backgroundColor: Colors.white },
});
