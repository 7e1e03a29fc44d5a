import type { CodeCameraProps } from './Camera.types';
import { PhoneCamera } from './PhoneCamera';
import { useBarcodeReader } from './useBarcodeReader';

/** Reads what a shop or a person shows to be paid: a QR code, or any kind. */
export function CodeCamera({ onCode, readsEveryKind, ...camera }: CodeCameraProps) {
  const reader = useBarcodeReader({ barcodeFormats: [readsEveryKind ? 'all-formats' : 'qr-code'] }, onCode);
  return <PhoneCamera {...camera} facing="back" outputs={[reader]} />;
}
