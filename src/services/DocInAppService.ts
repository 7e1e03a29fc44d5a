import { LUMONET_URL } from '@/constants/config';
import type { EnumProduct, EnumStatus } from '@/constants/EnumDocumentation';

import { HttpClient } from './http/HttpClient';

export type DocumentationStatus = {
  status: EnumStatus;
  /** "REQUIERE_INFORMACION" when the customer must send documents now. */
  action: string;
  /** The form to open for them. */
  formType: string;
};

/** The documents that the bank asks of a customer. */
export const DocInAppService = {
  getDocumentationStatus: (product: EnumProduct): Promise<DocumentationStatus> =>
    HttpClient.get(`${LUMONET_URL}api/v1/submissions`, { formType: product }).json(),
};
