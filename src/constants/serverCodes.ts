/** The server's code for a wrong code of the second factor. */
export const WRONG_CODE = 'INVALID_TOKEN';

/** All server codes for a refused second factor. */
export const TokenStatus = { INVALID_TOKEN: 'TOKEN_VALIDATION_ERROR', INVALID_TOKEN2: WRONG_CODE } as const;

/** Server codes of the e-mail and phone steps of account opening. */
export const UserErrorCode = {
  MAILALREADYONBOARDED: 'EMAIL_ALREADY_ONBOARDED',
  MAILTRYAGAIN: 'EMAIL_ALREADY_ONBOARDED_TRY_AGAIN',
  MAILINPROCESS: 'EMAIL_IN_PROCESS',
  ONBOARDED_PHONE: 'ONBOARDED_PHONE',
  EXHAUSTED_ATTEMPTS: 'EXHAUSTED_ATTEMPTS',
  PHONE_NOT_VALIDATED: 'PHONE_NOT_VALIDATED',
} as const;
