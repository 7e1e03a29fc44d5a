import { FciService } from '@/services/FciService';
import { saveDocument } from '@/services/saveDocument';
import { TemplateService } from '@/services/TemplateService';
import Formatter from '@/utils/Formatter';
import { openExternalUrl } from '@/utils/openExternalUrl';
import { openPdf } from '@/utils/openPdf';

import type { LegalDocument } from './LegalDocument';

function fetchDocument(document: LegalDocument, isDigital: boolean) {
  if (document.isFCI) return FciService.getTYCFiles(document.docType);
  const { docType, idDocBantotal } = document;
  return isDigital
    ? TemplateService.getDigitalDocumentByTypeAndId(docType, idDocBantotal)
    : TemplateService.getTemplateTyc({ docType, idDocBantotal });
}

const fileOf = ({ fileName, isFCI }: LegalDocument) =>
  Formatter.normalize(`${fileName}${isFCI ? '.pdf' : ''}`.replace(/[ /:]/g, '_'));

/** Opens a document, or the web page on which it is published. */
export async function openLegalDocument(document: LegalDocument, isDigital: boolean): Promise<void> {
  if (!document.isFCI && document.url) return openExternalUrl(document.url);
  const { content } = await fetchDocument(document, isDigital);
  await openPdf(await saveDocument(fileOf(document), content));
}
