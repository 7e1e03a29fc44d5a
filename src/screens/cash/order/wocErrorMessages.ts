import { WRONG_CODE } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';

const refusals = {
  [WRONG_CODE]: 'tokenError',
  EXTRACTION_CONTACT_ALREADY_EXISTS: 'WOC.contactExistsError',
  EXTRACTION_EXCEED_LIMIT: 'WOC.extractionLimit',
} as const satisfies Record<string, TextKey>;

/** What a failed order means to the customer; nothing for a code that has no words of its own. */
export function wocErrorMessages(code: string | number): string | undefined {
  return Object.hasOwn(refusals, code) ? getText(refusals[code as keyof typeof refusals]) : undefined;
}
