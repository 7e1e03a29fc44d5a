import { LUMONET_URL } from '@/constants/config';
import { openUrl } from '@/platform/open';
import { HttpClient } from '@/services/http/HttpClient';
import { saveDocument } from '@/services/saveDocument';
import { TemplateService } from '@/services/TemplateService';
import type { DocumentAnswer } from '@/services/TemplateService.types';
import Formatter from '@/utils/Formatter';
import { openPdf } from '@/utils/openPdf';

import type { LegalDocument } from './LegalDocument';

function fetchDocument({ docType, idDocBantotal, isFCI }: LegalDocument, isDigital: boolean) {
  if (isDigital) return TemplateService.getDigitalDocumentByTypeAndId(docType, idDocBantotal);
  if (isFCI)
    return HttpClient.get(
      `${LUMONET_URL}api/v1/template/api-documentation/${docType}/template`,
    ).record<DocumentAnswer>();
  return TemplateService.getTemplateTyc({ docType, idDocBantotal });
}

const fileOf = ({ fileName, isFCI }: LegalDocument) =>
  Formatter.normalize(`${fileName}${isFCI ? '.pdf' : ''}`.replace(/[ /:]/g, '_'));

/** Shows a document, or the page of who publishes it. */
export async function openLegalDocument(document: LegalDocument, isDigital: boolean): Promise<void> {
  if (document.url) return openUrl(document.url);
  const { content } = await fetchDocument(document, isDigital);
  await openPdf(await saveDocument(fileOf(document), content));
}
