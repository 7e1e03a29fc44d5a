import type { ErrorCodes } from '@/constants/ErrorCodes';

type ErrorCode = (typeof ErrorCodes)[keyof typeof ErrorCodes];

/**
 * Takes every diagnostic message but writes none, in any build: a bank leaves no logs on phones. To see the tags and
 * codes that callers pass, set a breakpoint here.
 */
export const Logger = {
  log(message: unknown = 'Log', ..._values: unknown[]): void {
    if (typeof message !== 'string') throw new Error('Message has to be a string');
  },
  warn(_message?: unknown): void {},
  error(_tag: string, _code?: ErrorCode, _detail?: unknown): void {},
};
