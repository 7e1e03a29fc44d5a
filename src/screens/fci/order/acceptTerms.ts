import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { noop } from '@/utils/noop';

/** Has the bank write down what the customer ticked. Nobody waits for it, and no order depends on it. */
export async function acceptTerms(species: string): Promise<void> {
  for (const template of Object.values(PdfTypeEnum))
    await FciService.saveTYCOperations(species, template).catch(noop);
}
