import { constants, inflateSync } from 'node:zlib';

/** Returns the text of one of the bank's PDF documents, line by line. */
export function wordsIn(document: Buffer): string[] {
  const pages = [...document.toString('latin1').matchAll(/stream\r?\n(.*?)\r?\nendstream/gs)].flatMap(
    ([, stream = '']) => {
      try {
        // The pattern above cuts off a last byte that looks like a line break. This option accepts incomplete data.
        const { Z_SYNC_FLUSH: finishFlush } = constants;
        return inflateSync(Buffer.from(stream, 'latin1'), { finishFlush }).toString('latin1');
      } catch {
        return [];
      }
    },
  );
  return [...pages.join().matchAll(/<([\dA-F]+)> Tj/g)].map(([, hex = '']) =>
    Buffer.from(hex, 'hex').toString('latin1'),
  );
}
