import type { CodeCameraProps } from './Camera.types';
import { PhoneCamera } from './PhoneCamera';
import { useBarcodeReader } from './useBarcodeReader';

/** A camera that reads the codes of payments: only QR codes, or every kind. */
export function CodeCamera({ onCode, readsEveryKind, ...camera }: CodeCameraProps) {
  const reader = useBarcodeReader({ barcodeFormats: [readsEveryKind ? 'all-formats' : 'qr-code'] }, onCode);
  return <PhoneCamera {...camera} facing="back" outputs={[reader]} />;
}
