import { constants, inflateSync } from 'node:zlib';

/** What is written in a document of the bank, line by line. */
export function wordsIn(document: Buffer): string[] {
  const pages = [...document.toString('latin1').matchAll(/stream\r?\n(.*?)\r?\nendstream/gs)].flatMap(
    ([, stream = '']) => {
      try {
        // The last byte may look like the end of a line, and is then missing here.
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
