import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModal, Loader, MyButton } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { ReceiptButton } from '@/navigation/done/ReceiptButton';
import { Colors } from '@/theme/Colors';
import { useReceipt } from '@/utils/useReceipt';
import { whileHere } from '@/utils/whileHere';

import { transferReceipt } from '../done/transferReceipt';
import { TransferDetailsSection } from './TransferDetailsSection';
import type { TransferHistoryData } from './TransferHistoryData';
import { TransferSummary } from './TransferSummary';

type Props = {
  visible: boolean;
  onClose: () => void;
  transferData: TransferHistoryData;
  /** The customer's own description of the receiver. */
  descriptionName?: string | undefined;
};

/** A sheet with the details of a past transfer, and buttons to share its receipt and to repeat it. */
export function TransferDetailModal({ visible, onClose, transferData, descriptionName }: Props) {
  const { token, destinationSubAccount } = transferData;
  const receipt = useReceipt({
    handleCreateReceipt: transferReceipt(token, destinationSubAccount.contact.fullName),
  });
  const [isOpen, setOpen] = useState(false);

  function closeAnd(next: () => void) {
    onClose();
    void whileHere(modalsGone()).then(next);
  }

  return (
    <>
      <BottomModal showGreyHeader fullHeight visible={visible} onClose={onClose} testID="TransferDetailModal">
        <View style={styles.content}>
          <View style={styles.row}>
            <View style={styles.receiver}>
              <TransferSummary
                label={getText('transfers.doneFooter.youSentTo')}
                transfer={transferData}
                descriptionName={descriptionName}
              />
            </View>
            <ReceiptButton
              didi="share"
              label={getText('transfers.doneFooter.share')}
              name={getText('transfers.doneFooter.shareReceipt')}
              busy={receipt.loading}
              onPress={() => closeAnd(receipt.shareReceipt)}
              testID="TransferFooter.shareDidi"
            />
          </View>
          <TransferDetailsSection
            visible={isOpen}
            transferData={transferData}
            onToggle={() => setOpen(!isOpen)}
          />
          <View>
            <MyButton
              label={getText('transfers.doneFooter.makeAnotherTransfer')}
              onPressButton={() => closeAnd(() => transferData.repeatModalTransfer(0))}
              testID="TransferFooter.doneButton"
            />
            <MyButton
              inverted
              fontColor={Colors.dodgerBlue}
              label={getText('transfers.options.scheduleTransfer')}
              onPressButton={() => closeAnd(transferData.repeatScheduledTransfer)}
            />
          </View>
        </View>
      </BottomModal>
      {receipt.loading && !visible ? <Loader visible testID="TransferDetailModal.loader" /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  receiver: { flexGrow: 1, flexBasis: 184 },
});
