import { LUMONET_URL } from '@/constants/config';
import type { EnumProduct } from '@/constants/EnumDocumentation';

import type { DocumentationStatus } from './DocInAppService.types';
import { HttpClient } from './http/HttpClient';

/** The documents that the bank asks of a customer. */
export const DocInAppService = {
  getDocumentationStatus: (product: EnumProduct): Promise<DocumentationStatus> =>
    HttpClient.get(`${LUMONET_URL}api/v1/submissions`, { formType: product }).record(),
};
