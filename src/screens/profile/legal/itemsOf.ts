import { CENTRAL_BANK_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import type { DigitalFolderDocument, LegalTemplate } from '@/services/TemplateService.types';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import type { LegalDocument } from './LegalDocument';
import type { LegalItem } from './LegalItem';
import { LegalDigitalFolder, LegalDocuments } from './legalGroups';

/** Formats a title: "Solicitud_2024-03-09 10:15:00" becomes "Solicitud 09/03/24 · 10:15:00". */
function nameOf(title: string): string {
  const [name = '', time] = title.split('_');
  return time && calendarDay(time).isValid() ? `${name} ${Formatter.dateWithHour(time)}` : title;
}

const documentOf = ({ id, title, format, type }: DigitalFolderDocument): LegalDocument => ({
  idDocBantotal: id,
  fileName: `${nameOf(title)}.${format}`,
  docType: type,
});

const centralBankRules = (): LegalDocument[] => [
  {
    idDocBantotal: 0,
    fileName: getText('moreInformation.legals.depositSavingAndSpecials'),
    docType: 'BCRA',
    url: `${CENTRAL_BANK_URL}Pdfs/Texord/t-depaho.pdf`,
  },
  {
    idDocBantotal: 1,
    fileName: getText('moreInformation.legals.depositAndInvestmentsTerm'),
    docType: 'BCRA',
    url: `${CENTRAL_BANK_URL}Pdfs/Texord/t-depinv.pdf`,
  },
];

const fundTerms = (): LegalDocument[] => [
  {
    idDocBantotal: 0,
    fileName: getText('moreInformation.legals.FCI_TEMPLATE'),
    docType: 'FCI_TYC',
    isFCI: true,
  },
  {
    idDocBantotal: 0,
    fileName: getText('moreInformation.legals.FCI_TEMPLATE_CORVEL'),
    docType: 'FCI_TYC_CORVEL',
    isFCI: true,
  },
];

/** Sorts documents into groups, and leaves out empty groups. */
const grouped = (groups: typeof LegalDocuments, documents: readonly LegalDocument[], isDigital: boolean) =>
  groups
    .map(({ title, ...group }) => ({
      ...group,
      title: getText(title),
      isDigital,
      templates: documents.filter(({ docType }) => group.types.includes(docType)),
    }))
    .filter(({ templates }) => templates.length > 0);

/** Returns the entries for the list of legal documents, in their order. */
export const itemsOf = (
  accepted: readonly LegalTemplate[],
  folder: readonly DigitalFolderDocument[],
): LegalItem[] => [
  ...grouped(LegalDigitalFolder, folder.map(documentOf), true),
  ...grouped(LegalDocuments, [...accepted, ...centralBankRules()], false),
  {
    title: getText('moreInformation.legals.depositGuarantee.title'),
    img: 'deposito',
    page: 'DepositGuarantee',
  },
  { title: getText('newActions.cashExtraction'), img: 'extraccion', page: 'WOCTabStack' },
  {
    title: getText('moreInformation.legals.FCI'),
    didi: 'investiment',
    types: ['FCI_TYC', 'FCI_TYC_CORVEL'],
    templates: fundTerms(),
    isDigital: false,
  },
];
