import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { openPdf } from '@/utils/openPdf';

/** The funds that have rules of their own. */
const WITH_RULES = ['14296', '24425'];

/** Opens the rules of a fund or, without one, the general terms. */
export async function openTermAndCond(species?: string): Promise<void> {
  const template = species && WITH_RULES.includes(species) ? PdfTypeEnum.FCI_TYC_CORVEL : PdfTypeEnum.FCI_TYC;
  await whileSpinning(FciService.termAndCond(template).then(openPdf).catch(showGenericError));
}
