import { PdfTypeEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { openPdf } from '@/utils/openPdf';

/** The funds that have rules of their own. */
const WITH_RULES = ['14296', '24425'];

const spin = (show: boolean) => AppActions.showSpinner({ spinnerModal: { show } });

/** Opens the rules of a fund or, without one, the general terms. */
export async function openTermAndCond(species?: string): Promise<void> {
  const template = species && WITH_RULES.includes(species) ? PdfTypeEnum.FCI_TYC_CORVEL : PdfTypeEnum.FCI_TYC;
  spin(true);
  try {
    await openPdf(await FciService.termAndCond(template));
  } catch {
    showGenericError();
  }
  spin(false);
}
