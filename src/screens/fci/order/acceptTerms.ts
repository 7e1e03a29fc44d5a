import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { noop } from '@/utils/noop';

/** Tells the bank that the customer has accepted the terms. Never throws, as no order depends on it. */
export async function acceptTerms(species: string): Promise<void> {
  for (const template of Object.values(PdfTypeEnum))
    await FciService.saveTYCOperations(species, template).catch(noop);
}
