import type { ErrorCodes } from '@/constants/ErrorCodes';

type ErrorCode = (typeof ErrorCodes)[keyof typeof ErrorCodes];

/**
 * Where every diagnostic goes. It writes nothing, in no build: a bank's phones keep no trail. The tags and codes
 * at the call sites are for the developer who puts a breakpoint here.
 */
export const Logger = {
  log(message: unknown = 'Log', ..._values: unknown[]): void {
    if (typeof message !== 'string') throw new Error('Message has to be a string');
  },
  warn(_message?: unknown): void {},
  error(_tag: string, _code?: ErrorCode, _detail?: unknown): void {},
};
