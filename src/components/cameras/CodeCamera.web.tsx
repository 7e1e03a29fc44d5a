import { BrowserCamera } from './BrowserCamera.web';
import type { CodeCameraProps } from './Camera.types';
import { startBarcodeReader } from './startBarcodeReader.web';

const readQrCodes = startBarcodeReader('QRCode');
const readEveryKind = startBarcodeReader('All');

/** A camera that reads the codes of payments: only QR codes, or every kind. */
export function CodeCamera({ onCode, readsEveryKind, ...camera }: CodeCameraProps) {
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
