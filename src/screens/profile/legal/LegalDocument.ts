import type { PdfTypeEnum } from '@/constants/EnumFunds';
import type { LegalTemplate } from '@/services/TemplateService.types';

/** The terms of the funds, the same for everybody. */
type FundTerms = Omit<LegalTemplate, 'docType'> & { docType: PdfTypeEnum; isFCI: true };

/** A paper that the customer can read. One with a `url` is published by somebody else. */
export type LegalDocument = (LegalTemplate & { url?: string; isFCI?: false }) | FundTerms;
