import { WRONG_CODE } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';

const refusals = {
  [WRONG_CODE]: 'tokenError',
  EXTRACTION_CONTACT_ALREADY_EXISTS: 'WOC.contactExistsError',
  EXTRACTION_EXCEED_LIMIT: 'WOC.extractionLimit',
} as const satisfies Record<string, TextKey>;

/** Returns the message for a failed order; `undefined` for an error code without one. */
export function wocErrorMessages(code: string | number): string | undefined {
  return Object.hasOwn(refusals, code) ? getText(refusals[code as keyof typeof refusals]) : undefined;
}
