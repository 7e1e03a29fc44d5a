import type { LegalTemplate } from '@/services/TemplateService.types';

/** A paper that the customer can read. */
export type LegalDocument = LegalTemplate & {
  /** Where somebody else publishes it. */
  url?: string;
  /** The terms of the funds, the same for everybody. */
  isFCI?: boolean;
};
