import { StyleSheet } from 'react-native';

import { TextView } from '@/components';
import { CodeFrame } from '@/components/cameras/CodeFrame';
import { CodeScanner } from '@/components/cameras/CodeScanner';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The camera, with a frame that shows where to hold the QR code. */
export const QRCodeScanner = ({ onBarCodeRead }: { onBarCodeRead: (text: string) => void }) => (
  <CodeScanner onCode={onBarCodeRead}>
    <CodeFrame />
    <TextView
      semiBold
      align="center"
      color={Colors.white}
      text={getText('qr.qrScanner.cameraGuide')}
      style={styles.guide}
    />
  </CodeScanner>
);

const styles = StyleSheet.create({ guide: { position: 'absolute', top: 47, left: 16, right: 16 } });
