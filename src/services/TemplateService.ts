import { LUMONET_URL } from '@/constants/config';
import SessionStore from '@/store/SessionStore';
import { sha512 } from '@/utils/hash';

import { HttpClient } from './http/HttpClient';
import type { Request } from './http/Request';
import { saveDocument } from './saveDocument';
import type * as T from './TemplateService.types';

const TEMPLATE_URL = `${LUMONET_URL}api/v1/template`;

const urlOf = (...parts: readonly (string | number)[]) =>
  [TEMPLATE_URL, ...parts.map(encodeURIComponent)].join('/');

const customersUrl = (...parts: readonly (string | number)[]) =>
  urlOf('history', 'user', SessionStore.user.taxInfo.docId, ...parts);

async function save(name: string, request: Request, folder?: string): Promise<string> {
  const { template } = await request.changesNothing().record<{ template?: string }>();
  return saveDocument(name, template, folder);
}

/** The bank's documents. Receipts are written to a file: callers get its path, to open or share it. */
export const TemplateService = {
  getTemplates: (): Promise<T.LegalTemplate[]> => HttpClient.get(customersUrl()).list({ fileName: '' }),

  getTemplateTyc: ({
    docType,
    idDocBantotal,
  }: Pick<T.LegalTemplate, 'docType' | 'idDocBantotal'>): Promise<T.DocumentAnswer> =>
    HttpClient.get(customersUrl(docType, idDocBantotal)).record(),

  getDigitalDocuments: (): Promise<T.DigitalFolderDocument[]> =>
    HttpClient.get(urlOf('api-digital-folder', 'documents', 'user')).list({ title: '', format: 'pdf' }),

  getDigitalDocumentByTypeAndId: (
    type: string,
    id: T.DigitalFolderDocument['id'],
  ): Promise<T.DocumentAnswer> =>
    HttpClient.get(urlOf('api-digital-folder', type, id, 'attachment')).record(),

  exchangeTicket: (exchange: T.ExchangeTicketRequest, name = 'comprobante_cambio') =>
    save(`${name}.pdf`, HttpClient.post(urlOf('exchange-ticket'), exchange)),

  getFixedTermTicket: (deposit: T.FixedTermTicketRequest) =>
    save(`${deposit.operationNumber}.pdf`, HttpClient.post(urlOf('fixed-terms-ticket'), deposit)),

  /**
   * Each transfer has a folder of its own, because two receipts for one person have the same name. A token may be too
   * long for the name of a folder, or a number.
   */
  getTransferTicket: ({ destination, token }: T.TransferTicketRequest) =>
    save(
      `luTransferencia-${destination.name.replaceAll(' ', '-')}.pdf`,
      HttpClient.post(urlOf('transfer-ticket-app'), { token }),
      sha512(String(token)),
    ),

  getPMCTicket: (payment: T.PaymentTicketRequest) =>
    save(`${payment.transactionNumber}.pdf`, HttpClient.post(urlOf('payment-ticket'), payment)),

  getPMCTicket_V2: (payment: T.PaymentTicketRequest) =>
    save(`${payment.transactionNumber}.pdf`, HttpClient.post(urlOf('payment-ticket-pmc'), payment)),

  /** `fileName` includes the extension. */
  getDollarMEPTYC: (accountNumber: string, fileName: string) =>
    save(
      fileName,
      HttpClient.get(urlOf('tyc-dollar-mep-account'), { accountNumber, dniNumber: SessionStore.user.dni }),
    ),
};
