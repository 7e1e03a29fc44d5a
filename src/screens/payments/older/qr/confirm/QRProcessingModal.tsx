import { StyleSheet, View } from 'react-native';

import { CenterModal, Heading, ProgressBarAnimated } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; progress: number; error: boolean };

/** Returns how the progress bar moves while the payment is sent, while its status is checked, and after a failure. */
function moveOf({ progress, error }: Omit<Props, 'visible'>) {
  if (error) return { progress: 1, backgroundColor: Colors.error, duration: 1300 };
  if (progress === 0) return { progress: 0.15, backgroundColor: Colors.newGreen, duration: 5500 };
  return { progress, backgroundColor: Colors.newGreen, duration: 1000 };
}

/** A modal that prevents a second payment while the first is processed. The customer can't close it. */
export const QRProcessingModal = ({ visible, ...state }: Props) => (
  <CenterModal visible={visible} style={styles.box} testID="QRProcessingModal">
    <Heading align="center" text={getText('qr.confirmQR.processingPayment.title')} style={styles.title} />
    <View>
      <ProgressBarAnimated
        {...moveOf(state)}
        label={getText('qr.confirmQR.processingPayment.title')}
        width={120}
        height={8}
        borderWidth={0}
        unfilledColor={Colors.borderGrey}
      />
    </View>
  </CenterModal>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: 240,
    minHeight: 240,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 16,
  },
  title: { maxWidth: 130 },
});
