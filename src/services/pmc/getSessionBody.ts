import type { PMCSessionBody } from '../PMCService.types';
import { getClient } from './getClient';

/** For the questions that are about the customer alone: the account at the network, and what is due. */
export function getSessionBody(): PMCSessionBody {
  const { document_number, document_type, ...rest } = getClient();
  return { ...rest, client: { document_number, document_type } };
}
