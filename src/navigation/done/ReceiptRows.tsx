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
  /** What was done: "Transferiste a". */
  label: string;
  /** Who got it. */
  name: string;
  amount: ReactNode;
  /** Writes the receipt to a file and gives its path, or nothing when there is none to be had. */
  onCreateReceipt: () => Promise<string | undefined>;
  /** Of the two buttons. */
  testIDs?: { receipt: string; share: string };
};

const usualIDs = { receipt: 'TransferFooter.receiptDidi', share: 'TransferFooter.shareDidi' };

/** Who got how much, with the receipt to open or share. Its file lasts as long as these rows. */
export function ReceiptRows({ label, name, amount, onCreateReceipt, testIDs = usualIDs }: Props) {
  const isLarge = useLargeLetters();
  const receipt = useReceipt({ handleCreateReceipt: onCreateReceipt });
  const open = useEffectEvent(() => void receipt.createReceipt());
  const close = useEffectEvent(() => void receipt.deleteReceipt());
  useEffect(() => {
    open();
    return () => close();
  }, []);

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
  receiver: { flexGrow: 1, flexShrink: 1, flexBasis: 152 },
  /** Beside the button large letters would break in the middle of a word. */
  whole: { flexBasis: '100%' },
  apart: { marginTop: 16 },
});
