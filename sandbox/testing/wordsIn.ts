import { constants, inflateSync } from 'node:zlib';

/** Returns the text of one of the bank's PDF documents, line by line. */
export function wordsIn(document: Buffer): string[] {
  const pages = [...document.toString('latin1').matchAll(/stream\r?\n(.*?)\r?\nendstream/gs)].flatMap(
    ([, stream = '']) => {
      try {
        // If the last byte of the data looks like a line break, the pattern above cuts it off.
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
