import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { useReceipt } from '@/utils/useReceipt';

import { ReceiptButton } from './ReceiptButton';
import { ReceiverName } from './ReceiverName';

type Props = {
  /** The text above the receiver's name, such as "Transferiste a". */
  label: string;
  /** The name of who gets the money. */
  name: string;
  amount: ReactNode;
  /** Writes the receipt to a file. Returns its path, or `undefined` if there is no receipt. */
  onCreateReceipt: () => Promise<string | undefined>;
  /** Test ids of the two buttons. */
  testIDs?: { receipt: string; share: string };
};

const usualIDs = { receipt: 'TransferFooter.receiptDidi', share: 'TransferFooter.shareDidi' };

/** The receiver and the amount, with buttons to open and share the receipt. */
export function ReceiptRows({ label, name, amount, onCreateReceipt, testIDs = usualIDs }: Props) {
  const isLarge = useLargeLetters();
  const receipt = useReceipt({ handleCreateReceipt: onCreateReceipt });
  const open = useEffectEvent(() => void receipt.createReceipt());
  useEffect(() => open(), []);

  return (
    <>
      <View style={styles.row}>
        <View style={[styles.receiver, isLarge && styles.whole]}>
          <BodyText color={Colors.newGray} text={label} />
          <ReceiverName name={name} />
        </View>
        <ReceiptButton
          didi="receipt"
          label={getText('transfers.doneFooter.receipt')}
          busy={receipt.loading}
          onPress={receipt.openReceipt}
          testID={testIDs.receipt}
        />
      </View>
      <View style={[styles.row, styles.apart]}>
        {amount}
        <ReceiptButton
          didi="share"
          label={getText('transfers.doneFooter.share')}
          name={getText('transfers.doneFooter.shareReceipt')}
          busy={receipt.loading}
          onPress={receipt.shareReceipt}
          testID={testIDs.share}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  receiver: { flexGrow: 1, flexBasis: 152 },
  /** Full width for large fonts: beside the button, long words would break. */
  whole: { flexBasis: '100%' },
  apart: { marginTop: 16 },
});
