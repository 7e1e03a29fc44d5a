/** A number as phone companies know it: without the country, and without the 9 of mobile phones before it. */
export const normalizeContactNumber = (text: string): string =>
  text
    .replaceAll(' ', '')
    .replace('+549', '')
    .replace('+54', '')
    .replace(/[^\p{L}\p{N}_\s]/gu, '')
    .toLowerCase();
