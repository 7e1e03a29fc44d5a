import { readFile } from 'node:fs/promises';
import { constants, inflateSync } from 'node:zlib';

import type { Download } from '@playwright/test';

/** What is written in a receipt that was shared, which this browser downloads. */
export async function wordsOf(file: Download): Promise<string[]> {
  const pdf = (await readFile(await file.path())).toString('latin1');
  const pages = [...pdf.matchAll(/stream\r?\n(.*?)\r?\nendstream/gs)].flatMap(([, stream = '']) => {
    try {
      // The last byte may look like the end of a line, and is then missing here.
      const { Z_SYNC_FLUSH: finishFlush } = constants;
      return inflateSync(Buffer.from(stream, 'latin1'), { finishFlush }).toString('latin1');
    } catch {
      return [];
    }
  });
  return [...pages.join().matchAll(/<([\dA-F]+)> Tj/g)].map(([, hex = '']) =>
    Buffer.from(hex, 'hex').toString('latin1'),
  );
}
