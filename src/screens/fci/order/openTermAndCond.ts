import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { openPdf } from '@/utils/openPdf';

/** Codes of the funds that have their own terms. */
const WITH_RULES = ['14296', '24425'];

/** Opens the terms of a fund or, without `species`, the general ones. */
export async function openTermAndCond(species?: string): Promise<void> {
  const template = species && WITH_RULES.includes(species) ? PdfTypeEnum.FCI_TYC_CORVEL : PdfTypeEnum.FCI_TYC;
  await whileSpinning(FciService.termAndCond(template).then(openPdf).catch(showGenericError));
}
