/** Returns a number as phone companies expect it: without the country code, +54, and the 9 that marks mobile phones. */
export const normalizeContactNumber = (text: string): string =>
  text
    .replaceAll(' ', '')
    .replace('+549', '')
    .replace('+54', '')
    .replace(/[^\p{L}\p{N}_\s]/gu, '')
    .toLowerCase();
