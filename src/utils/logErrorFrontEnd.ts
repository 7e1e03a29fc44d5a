import { ErrorCodes } from '@/constants/ErrorCodes';

import { Logger } from './Logger';

/** Logs a failure of our own code, as opposed to one of the bank. */
export const logErrorFrontEnd = (error: unknown): void =>
  Logger.error('ERROR-CODES-FRONT-END', ErrorCodes.FRONT_END, String(error));
