import { useNavigation } from '@react-navigation/native';

import { DotsMenu } from '@/components/modals/DotsMenu';
import { getText } from '@/i18n/getText';

import type { TransferNavigation } from '../TransferStackParams';

/** The menu in the header of the transfers, which opens the FAQ about scheduled ones. */
export function TransferMenu() {
  const navigation = useNavigation<TransferNavigation>();
  return (
    <DotsMenu
      entries={[
        {
          label: getText('transfers.scheduleTransfer.titles'),
          onPress: () => navigation.navigate('FaqsScheduledTransferScreen'),
        },
      ]}
      testID="TransferMenu"
    />
  );
}
