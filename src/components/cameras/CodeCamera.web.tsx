import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { BrowserCamera } from './BrowserCamera.web';
import type { CodeCameraProps } from './Camera.types';
import { startBarcodeReader } from './startBarcodeReader.web';

const readQrCodes = startBarcodeReader('QRCode');
const readEveryKind = startBarcodeReader('All');

/** Older browsers show a camera's picture, but can't analyse it. */
const canRead = () =>
  'OffscreenCanvas' in window && 'requestVideoFrameCallback' in HTMLVideoElement.prototype;

/** A camera that reads the codes of payments: only QR codes, or every kind. */
export function CodeCamera({ onCode, readsEveryKind, ...camera }: CodeCameraProps) {
  if (!canRead())
    return (
      <View style={styles.notice}>
        <Heading align="center" color={Colors.white} text={getText('documentScanner.noCodes')} />
      </View>
    );
  return (
    <BrowserCamera<string[]>
      {...camera}
      facing="environment"
      filmWidth={1280}
      startReader={readsEveryKind ? readEveryKind : readQrCodes}
      onRead={(texts) => texts.forEach(onCode)}
    />
  );
}

/** As dark as the notice about a refused camera: the text over cameras is white. */
const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: Colors.darkGray },
});
