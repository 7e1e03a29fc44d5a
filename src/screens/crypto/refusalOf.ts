import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { ServiceError } from '@/services/http/ServiceError';

/** Returns the error code of a refused operation with coins, or `undefined` for any other failure. */
export function refusalOf(error: unknown): EnumMessagesErrors | undefined {
  const { status, code } = (ServiceError.from(error).raw ?? {}) as { status?: unknown; code?: unknown };
  if (status !== 'CONFLICT' || !Object.hasOwn(EnumMessagesErrors, String(code))) return undefined;
  return code as EnumMessagesErrors;
}
