import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

import { prepareZXingModule, type WriteInputBarcodeFormat, writeBarcode } from 'zxing-wasm/writer';

const program = fileURLToPath(import.meta.resolve('zxing-wasm/writer/zxing_writer.wasm'));

/** Draws a real barcode as a part of an SVG, and returns it with its height at the given width. */
export async function drawBarcode(text: string, format: WriteInputBarcodeFormat, width: number) {
  const { buffer } = new Uint8Array(await readFile(program));
  prepareZXingModule({ overrides: { wasmBinary: buffer } });
  const { svg, symbol } = await writeBarcode(text, { format, addQuietZones: false });
  const scale = width / symbol.width;
  const bars = svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '');
  return { drawing: `<g transform="scale(${scale})">${bars}</g>`, height: symbol.height * scale };
}
