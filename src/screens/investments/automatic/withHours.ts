import type { TextParams } from '@/i18n/getText';

export type BlockedHours = { blockedStart: string | undefined; blockedEnd: string | undefined };

/** Nobody can read it, so no text holds it by itself. */
const UNKNOWN = '\u0000';

/** The lines of a text with the hours in which nothing can be changed; a line that needs an unknown hour is left out. */
export function withHours(write: (hours: TextParams) => string, { blockedStart, blockedEnd }: BlockedHours) {
  const text = write({ blockedStart: blockedStart ?? UNKNOWN, blockedEnd: blockedEnd ?? UNKNOWN });
  return text.split('\n').filter((line) => !line.includes(UNKNOWN));
}
