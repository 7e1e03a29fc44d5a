import type { ReadInputBarcodeFormat } from 'zxing-wasm/reader';

/** A way to start what reads barcodes in the background. Its name tells it their kind. */
export const startBarcodeReader = (name: ReadInputBarcodeFormat) => () =>
  new Worker(new URL('./readBarcodes.worker', import.meta.url), { name });
