import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModal, MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { useReceipt } from '@/utils/useReceipt';
import { timeout } from '@/utils/wait';

import { ReceiptButton } from '../done/ReceiptButton';
import { transferReceipt } from '../done/transferReceipt';
import { DescriptionTag } from './DescriptionTag';
import { TransferDetailsSection } from './TransferDetailsSection';
import type { TransferHistoryData } from './TransferHistoryData';

type Props = {
  visible: boolean;
  onClose: () => void;
  transferData: TransferHistoryData;
  /** The customer's own words for the receiver. */
  descriptionName?: string | undefined;
};

/** A past transfer: its details, its receipt, and the same again. */
export function TransferDetailModal({ visible, onClose, transferData, descriptionName }: Props) {
  const { token, amount, originSubAccount, destinationSubAccount } = transferData;
  const { fullName } = destinationSubAccount.contact;
  const receipt = useReceipt({ handleCreateReceipt: transferReceipt(token, fullName) });
  const [isOpen, setOpen] = useState(false);

  async function closeAnd(next: () => void, pause: number) {
    onClose();
    await timeout(pause);
    next();
  }

  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="TransferDetailModal">
      <View style={styles.content}>
        <View style={styles.row}>
          <View style={styles.receiver}>
            <TextView
              size={FontSizes.fontSubTitle}
              color={Colors.newGray}
              text={getText('transfers.doneFooter.youSentTo')}
            />
            <TextView bold lines={1} color={Colors.mineShaft} text={fullName} />
            <DescriptionTag text={descriptionName} />
            <TextView
              semiBold
              lines={1}
              size={FontSizes.fontTitle}
              color={Colors.mineShaft}
              text={`${originSubAccount.currency}${Formatter.currencyWithSpace(amount, '')}`}
            />
          </View>
          <ReceiptButton
            didi="share"
            label={getText('transfers.doneFooter.share')}
            busy={receipt.loading}
            onPress={() => void closeAnd(receipt.shareReceipt, 200)}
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
            onPressButton={() => void closeAnd(() => transferData.repeatModalTransfer(0), 1000)}
            testID="TransferFooter.doneButton"
          />
          <MyButton
            inverted
            fontColor={Colors.dodgerBlue}
            label={getText('transfers.options.scheduleTransfer')}
            onPressButton={() => void closeAnd(transferData.repeatScheduledTransfer, 1000)}
          />
        </View>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  receiver: { flexGrow: 1, flexShrink: 1, flexBasis: 184 },
});
