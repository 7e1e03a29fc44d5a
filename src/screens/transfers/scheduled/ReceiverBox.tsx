import { StyleSheet, View } from 'react-native';

import { ListItem2, Title, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { bankDidi } from '@/utils/bankDidi';
import { capitalizeWords } from '@/utils/texts';

/** The receiver of a scheduled transfer, with their bank and account. */
export const ReceiverBox = ({ transfer }: { transfer: ScheduledTransferRecord }) => (
  <View style={styles.receiver}>
    <Title text={getText('transfers.editScheduleTransfer.youAreGoingToTransfer')} />
    <ListItem2
      left={<Zivu name={bankDidi(transfer.logoName)} size={32} />}
      title={capitalizeWords(transfer.contactFullName)}
      subtitle={`${transfer.bank} ${transfer.destinationCBU}`}
      subtitleStyle={styles.account}
      style={styles.box}
    />
  </View>
);

const styles = StyleSheet.create({
  receiver: { gap: 8 },
  account: { fontSize: FontSizes.fontMin, color: Colors.newGray },
  box: { borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
