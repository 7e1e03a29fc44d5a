import { LUMONET_URL } from '@/constants/config';

import type { DocumentationStatus, DynamicForm, SubmissionEntry } from './DocInAppService.types';
import { HttpClient } from './http/HttpClient';

const SUBMISSIONS = `${LUMONET_URL}api/v1/submissions`;

/** The documents that the bank asks of a customer. */
export const DocInAppService = {
  getDocumentationStatus: (product: string): Promise<DocumentationStatus> =>
    HttpClient.get(SUBMISSIONS, { formType: product }).record({ formType: product }),

  getDynamicForm: (product: string): Promise<DynamicForm> =>
    HttpClient.get(`${LUMONET_URL}api/v1/requisites-forms/${encodeURIComponent(product)}`).record({
      questions: [{ details: { options: [] } }],
    }),

  sendAnswers: (answers: readonly SubmissionEntry[], product: string): Promise<unknown> =>
    HttpClient.post(SUBMISSIONS, { formType: product, answers }).done(),
};
