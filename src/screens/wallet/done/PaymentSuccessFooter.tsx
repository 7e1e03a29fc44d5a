import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BodyText, ButtonPair, Heading, OpinionQuestion, TextView } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { anotherOperation } from '@/navigation/done/anotherOperation';
import { ReceiptButton } from '@/navigation/done/ReceiptButton';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

type Props = {
  merchantName: string;
  totalToPay: number;
  downloadReceipt: () => void;
  payAnother: () => void;
  onFinalize: () => void;
};

/** The shop and the amount, with buttons for the receipt, another payment and the home screen. */
export function PaymentSuccessFooter({
  merchantName,
  totalToPay,
  downloadReceipt,
  payAnother,
  onFinalize,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.foot, { paddingBottom: 24 + bottom }]}>
      <View style={styles.row}>
        <View accessible style={[styles.words, { flexBasis: 152 * fontScale }]}>
          <BodyText color={Colors.newGray} text={getText('modo.payTo')} />
          <Heading text={merchantName} />
          <TextView
            semiBold
            size={FontSizes.fontTitle}
            color={Colors.mineShaft}
            text={Formatter.currency(totalToPay)}
          />
        </View>
        <ReceiptButton
          didi="receipt"
          label={getText('modo.download')}
          busy={false}
          onPress={downloadReceipt}
          testID="PaymentSuccessFooter.receipt"
        />
      </View>
      <OpinionQuestion event={Events.MODO.ACCION_CSAT_QR} style={styles.survey} />
      <ButtonPair
        buttons={[
          { ...anotherOperation(payAnother), testID: 'TransferFooter.newTransferButton' },
          { label: getText('transfers.doneFooter.finalize'), onPressButton: onFinalize },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    gap: 24,
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.newBackgroundGrey,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  words: { flexGrow: 1, maxWidth: '100%' },
  survey: { ...frame, backgroundColor: Colors.white },
});
