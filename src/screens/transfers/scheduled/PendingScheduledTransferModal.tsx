import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BottomModal, Loader, MyButton, RetryLink } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { TransferService } from '@/services/TransferService';
import type { TransferReason, TransferRecord } from '@/services/TransferService.types';
import { useAnswer } from '@/utils/useAnswer';

import { TransferSummary } from '../history/TransferSummary';
import type { TransferDraft, TransferNavigation } from '../TransferStackParams';
import { pendingConfirmation } from './pendingConfirmation';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The transfer that failed for lack of funds. */
  transferData: TransferRecord;
  /** The same transfer, as the draft of a new one. */
  transfer: TransferDraft;
  /** The customer's own description of the receiver. */
  descriptionName?: string | undefined;
};

/** A sheet for a scheduled transfer that failed for lack of funds, with a button to make it now. */
export function PendingScheduledTransferModal({ visible, onClose, ...pending }: Props) {
  const navigation = useNavigation<TransferNavigation>();
  const { transferData, transfer } = pending;

  async function pay(reason: TransferReason | undefined) {
    const { originAccount } = transfer;
    if (!originAccount) return;
    onClose();
    await modalsGone();
    navigation.navigate('TransfersConfirmScreen', {
      dataScreen: pendingConfirmation({
        pending: transferData,
        transfer: { ...transfer, originAccount },
        reason,
        navigation,
      }),
    });
  }

  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="PendingScheduledTransferModal">
      <PendingTransfer {...pending} onPay={(reason) => void pay(reason)} />
    </BottomModal>
  );
}

type ContentProps = Omit<Props, 'visible' | 'onClose'> & {
  onPay: (reason: TransferReason | undefined) => void;
};

/** The content of the sheet. It mounts each time that the sheet opens, and so reloads the list of reasons. */
function PendingTransfer({ transferData, transfer, descriptionName, onPay }: ContentProps) {
  const { answer: reasons, loading, askAgain } = useAnswer({ ask: TransferService.getReasons });
  return (
    <View style={styles.content}>
      <TransferSummary
        label={getText('transfers.options.scheduleTransferTo')}
        transfer={transferData}
        descriptionName={descriptionName}
      />
      {reasons || loading ? (
        <MyButton
          label={getText('transfers.options.transferNow')}
          disabled={!reasons || !transfer.originAccount}
          onPressButton={() => onPay(reasons?.find(({ shortCode }) => shortCode === transferData.concept))}
          styles={styles.button}
          testID="TransferFooter.doneButton"
        />
      ) : (
        <RetryLink onPress={askAgain} />
      )}
      {loading ? <Loader visible /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingHorizontal: 16, paddingBottom: 24 },
  button: { marginTop: 24 },
});
