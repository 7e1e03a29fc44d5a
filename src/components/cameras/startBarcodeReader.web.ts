import type { ReadInputBarcodeFormat } from 'zxing-wasm/reader';

/** Returns a function that starts a worker to read barcodes of one kind. The worker's name tells it the kind. */
export const startBarcodeReader = (name: ReadInputBarcodeFormat) => () =>
  new Worker(new URL('./readBarcodes.worker', import.meta.url), { name });
