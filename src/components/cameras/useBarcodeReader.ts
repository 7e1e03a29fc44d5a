import { useEffect, useRef, useState } from 'react';
import {
  type Barcode,
  type BarcodeScannerOutputOptions,
  createBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';

import { noop } from '@/utils/noop';

type Wanted = Pick<BarcodeScannerOutputOptions, 'barcodeFormats' | 'outputResolution'>;

/** A phone understands UTF-8 only. From a barcode in Latin-1, a name with an "ñ" comes as mere bytes. */
const textOf = ({ rawValue, rawBytes }: Barcode) =>
  rawValue || String.fromCharCode(...new Uint8Array(rawBytes ?? new ArrayBuffer()));

/** Reads the codes that a phone's camera sees. What is wanted at first stays so: another reader restarts the camera. */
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
