import { useEffect, useRef, useState } from 'react';
import {
  type Barcode,
  type BarcodeScannerOutputOptions,
  createBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';

import { noop } from '@/utils/noop';

type Wanted = Pick<BarcodeScannerOutputOptions, 'barcodeFormats' | 'outputResolution'>;

/** Returns a barcode's text. Phones only decode UTF-8: a Latin-1 barcode with an "ñ" in it only has bytes. */
const textOf = ({ rawValue, rawBytes }: Barcode) =>
  rawValue || String.fromCharCode(...new Uint8Array(rawBytes ?? new ArrayBuffer()));

/** Returns a camera output that reads codes. Ignores changes of `wanted`: a new output restarts the camera. */
export function useBarcodeReader(wanted: Wanted, onText: (text: string) => void) {
  const tell = useRef(onText);
  useEffect(() => {
    tell.current = onText;
  });
  const [reader] = useState(() =>
    createBarcodeScannerOutput({
      ...wanted,
      onBarcodeScanned(barcodes) {
        for (const text of barcodes.map(textOf)) if (text) tell.current(text);
      },
      onError: noop,
    }),
  );
  return reader;
}
