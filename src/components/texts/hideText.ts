/** Masks a text while amounts are hidden. Its length and the gaps between its groups stay. */
export function hideText(text: string | number): string {
  return String(text).replace(/\w/g, '●').replace(/[$.,]/g, ' ');
}
