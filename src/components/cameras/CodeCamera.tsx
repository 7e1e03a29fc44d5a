import type { CodeCameraProps } from './Camera.types';
import { PhoneCamera } from './PhoneCamera';
import { useBarcodeReader } from './useBarcodeReader';

/** A camera that reads QR codes, or codes of every kind, from which the customer pays. */
export function CodeCamera({ onCode, readsEveryKind, ...camera }: CodeCameraProps) {
  const reader = useBarcodeReader({ barcodeFormats: [readsEveryKind ? 'all-formats' : 'qr-code'] }, onCode);
  return <PhoneCamera {...camera} facing="back" outputs={[reader]} />;
}
