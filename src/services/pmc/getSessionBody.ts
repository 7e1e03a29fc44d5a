import type { PMCSessionBody } from '../PMCService.types';
import { getClient } from './getClient';

/** The body of requests that need nothing but the customer: for their account at the network, and for their bills. */
export function getSessionBody(): PMCSessionBody {
  const { document_number, document_type, ...rest } = getClient();
  return { ...rest, client: { document_number, document_type } };
}
