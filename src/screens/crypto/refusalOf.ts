import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { ServiceError } from '@/services/http/ServiceError';

/** Why the bank refused an operation with coins, as far as the customer is told; nothing for any other failure. */
export function refusalOf(error: unknown): EnumMessagesErrors | undefined {
  const { status, code } = (ServiceError.from(error).raw ?? {}) as { status?: unknown; code?: unknown };
  if (status !== 'CONFLICT' || !Object.hasOwn(EnumMessagesErrors, String(code))) return undefined;
  return code as EnumMessagesErrors;
}
