import type { WriteInputBarcodeFormat } from 'zxing-wasm/writer';

import { drawBarcode } from './drawBarcode.ts';

/** Draws the card at a shop's till, a little tilted, with a code that contains `text`. Default: a QR code. */
export async function drawCode(text: string, format: WriteInputBarcodeFormat = 'QRCode'): Promise<string> {
  const code = await drawBarcode(text, format, 400);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1280" height="960" font-family="sans-serif" text-anchor="middle">
    <rect width="1280" height="960" fill="#c9b79c"/>
    <g transform="translate(390 130) rotate(6 250 350)">
      <rect width="500" height="700" rx="24" fill="#fff"/>
      <text x="250" y="90" font-size="44" font-weight="700" fill="#12308f">Kiosco de muestra</text>
      <g transform="translate(50 ${370 - code.height / 2})">${code.drawing}</g>
      <text x="250" y="650" font-size="32" fill="#4b5b99">Escaneá para pagar</text>
    </g>
  </svg>`;
}
