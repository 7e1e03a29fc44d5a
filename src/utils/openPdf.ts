import { ErrorCodes } from '@/constants/ErrorCodes';
import { getText } from '@/i18n/getText';
import { showPdf } from '@/platform/pdf';

import { Logger } from './Logger';

/** Shows a document in the phone's viewer. Fails with a text that can be shown. */
export async function openPdf(path: string): Promise<void> {
  try {
    await showPdf(path);
  } catch (error) {
    Logger.log('CREACION ERROR PDF', String(error));
    Logger.error('PDFUtils', ErrorCodes.PDF_OPEN, String(error));
    throw new Error(getText('pdf.msgErrorPdf'), { cause: error });
  }
}
