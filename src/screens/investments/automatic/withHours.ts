import type { TextParams } from '@/i18n/getText';

export type BlockedHours = { blockedStart: string | undefined; blockedEnd: string | undefined };

/** Stands for an unknown hour. No text contains this character otherwise. */
const UNKNOWN = '\u0000';

/** Returns the lines of a text with the hours when changes are blocked. Lines with an unknown hour are left out. */
export function withHours(write: (hours: TextParams) => string, { blockedStart, blockedEnd }: BlockedHours) {
  const text = write({ blockedStart: blockedStart ?? UNKNOWN, blockedEnd: blockedEnd ?? UNKNOWN });
  return text.split('\n').filter((line) => !line.includes(UNKNOWN));
}
