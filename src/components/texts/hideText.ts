/** What a text shows while amounts are hidden: its length and the gaps between its groups, not its content. */
export function hideText(text: string | number): string {
  return String(text).replace(/\w/g, '●').replace(/[$.,]/g, ' ');
}
