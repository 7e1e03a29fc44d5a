import { LUMONET_URL } from '@/constants/config';
import type { PdfTypeEnum } from '@/constants/EnumFunds';
import { hasUndefinedValues } from '@/utils/emptiness';
import Formatter from '@/utils/Formatter';

import type * as T from './FciService.types';
import { HttpClient } from './http/HttpClient';
import type { SecondFactorToken } from './SecondFactorToken';
import { saveDocument } from './saveDocument';
import type { DocumentAnswer } from './TemplateService.types';

const FCI_URL = `${LUMONET_URL}api/v1/fci`;
const DOCUMENTS_URL = `${LUMONET_URL}api/v1/template/api-documentation`;

/** Moves money: never retry it without asking the customer. */
async function order(path: string, body: object, tokenValidate: SecondFactorToken | null): Promise<unknown> {
  const request = await HttpClient.securePost(`${FCI_URL}/${path}`, body, tokenValidate);
  return request.done();
}

const save = (name: string, base64: string | undefined) =>
  saveDocument(`${name}_${Formatter.dateNow('DD_MM_YYYY_HH:mm:ss')}.pdf`, base64);

/** The investment funds: what is on offer, what the customer holds, and the orders. */
export const FciService = {
  subscription: ({ tokenValidate, ...body }: T.FciOrderRequest) => order('subscription', body, tokenValidate),
  rescue: ({ tokenValidate, ...body }: T.FciOrderRequest) => order('rescue', body, tokenValidate),

  getFunds: (): Promise<T.FciFund[]> =>
    HttpClient.get(`${FCI_URL}/funds`).list({ fundDetail: { composition: [{ percentage: 0 }] } }),

  getTenure: (): Promise<T.FciTenure> => HttpClient.get(`${FCI_URL}/tenure`).record(),

  /** Writes down that the customer has accepted the terms of a fund. */
  saveTYCOperations: (fciSpecie: string, fciTemplateType: PdfTypeEnum) =>
    HttpClient.post(`${FCI_URL}/tyc`).withParams({ fciSpecie, fciTemplateType }).changesNothing().done(),

  /** Loads the operations, the newest first. Without a query: those of every status, including pending ones. */
  async getOperations(query?: T.FciOperationsQuery): Promise<T.FciOperation[]> {
    return HttpClient.post(`${FCI_URL}/operations`, query ?? {})
      .changesNothing()
      .listIn('results', { id: 0, operation: {} });
  },

  /** Writes the receipt of an operation to a file and gives its path. */
  async getReceiptTicket(account: string, idOperation: T.FciOperation['id']): Promise<string> {
    const { template } = await HttpClient.get(`${FCI_URL}/ticket`, { account, idOperation }).record<{
      template?: string;
    }>();
    return save(`operacion-${idOperation}`, template);
  },

  getTYCFiles: (template: PdfTypeEnum): Promise<DocumentAnswer> =>
    HttpClient.get(`${DOCUMENTS_URL}/${template}/template`).record(),

  /** Writes terms to a file and gives its path. */
  async termAndCond(template: PdfTypeEnum): Promise<string> {
    const { content } = await FciService.getTYCFiles(template);
    return save(template, content);
  },

  /** Leaves out points without a date or a value, which no chart can draw. */
  async getHistoricalGeneral({ limit = 5, ...query }: T.FciHistoricalQuery): Promise<T.FciHistoricalPoint[]> {
    const params = { ...query, documentType: 'CUIL', limit };
    const points = await HttpClient.get(`${FCI_URL}/historical-tenure`, params).list<T.FciHistoricalPoint>();
    return points.filter(({ date, tenure }) => !hasUndefinedValues({ date, tenure }));
  },

  /** All that the customer has gained in a fund so far. */
  async getAccumulatedInterests(fciSpecie: string): Promise<number> {
    const { totalInterest } = await HttpClient.get(`${FCI_URL}/acumulated-interest`, { fciSpecie }).record<{
      totalInterest: number;
    }>();
    return totalInterest;
  },
};
