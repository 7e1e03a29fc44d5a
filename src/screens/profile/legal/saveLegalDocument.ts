import { FciService } from '@/services/FciService';
import { saveDocument } from '@/services/saveDocument';
import { TemplateService } from '@/services/TemplateService';
import Formatter from '@/utils/Formatter';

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

/** Saves a document, and returns the path of its file. */
export async function saveLegalDocument(document: LegalDocument, isDigital: boolean): Promise<string> {
  const { content } = await fetchDocument(document, isDigital);
  return saveDocument(fileOf(document), content);
}
