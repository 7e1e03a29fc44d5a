import { localNumber } from '../localNumber';

/** Returns a number as phone companies expect it: without the country code, +54, and the 9 that marks mobile phones. */
export const normalizeContactNumber = (text: string): string =>
  localNumber(
    text
      .replace(/[^\p{L}\p{N}+]/gu, '') // first of all, since "+54 (9) 11" and "+54-9-11" are written, too
      .replace(/\+549?/, '')
      .replaceAll('+', '')
      .toLowerCase(),
  );
