import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { showDocument } from '@/store/showDocument';
import { whileSpinning } from '@/store/whileSpinning';

/** Codes of the funds that have their own terms. */
const WITH_RULES = ['14296', '24425'];

/** Opens the terms of a fund or, without `species`, the general ones. */
export async function openTermAndCond(species?: string): Promise<void> {
  const template = species && WITH_RULES.includes(species) ? PdfTypeEnum.FCI_TYC_CORVEL : PdfTypeEnum.FCI_TYC;
  await showDocument(whileSpinning(FciService.termAndCond(template)));
}
