import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, DetailRow, ListItem2, Separator, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';
import { cutText } from '@/utils/texts';

import type { TransferHistoryData } from './TransferHistoryData';

type Props = {
  /** Whether the box is unfolded. */
  visible: boolean;
  transferData: TransferHistoryData;
  onToggle: () => void;
};

/** A box that unfolds to show the details of a past transfer. */
export function TransferDetailsSection({ visible, transferData, onToggle }: Props) {
  const {
    destinationSubAccount: to,
    personFullName,
    updated,
    transactionNumber,
    concept,
    programmable,
  } = transferData;
  const rows = [
    [getText('transferDetails.from'), personFullName || '-'],
    [
      getText('transferDetails.to'),
      cutText(to.bank?.trim() ?? '', 30) || getText('transferDetails.bankNotAvailable'),
    ],
    [getText('transferDetails.date'), Formatter.dateWithHour(updated)],
    [getText('transferDetails.transactionID'), transactionNumber || '-'],
    [getText('transferDetails.reason'), concept],
    [getText('transferDetails.cuit'), to.contact.documentNumber],
    [getText('transferDetails.cbu'), to.cbu],
  ] as const;

  return (
    <View style={styles.box}>
      <ListItem2
        title={getText('transferDetails.title')}
        onPress={onToggle}
        right={<AppPicture name={visible ? 'down' : 'right'} size={24} tintColor={Colors.mineShaft} />}
        testID="TransferDetailsSection"
      />
      {visible ? (
        <View style={styles.rows}>
          {programmable ? (
            <View style={styles.scheduled}>
              <Zivu name="clock" size={18} stroke={Colors.mineShaft} />
              <BodyText medium text={getText('transfers.options.scheduleTransferTitle')} />
            </View>
          ) : null}
          {rows.map(([title, value], index) => (
            <View key={title}>
              {index > 0 ? <Separator fullWidth /> : null}
              <DetailRow title={title} description={value} />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: frame,
  rows: { paddingHorizontal: 16, paddingBottom: 8 },
  scheduled: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
});
