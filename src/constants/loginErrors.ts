// What the bank says when it lets somebody not in, by the field of the answer that says it.

/** The server's code. */
export const EnumLoginServiceErrorCodes = { CREDENTIALS_BLOCKED: 'CREDENTIALS_BLOCKED' } as const;

/** The server's message. */
export const EnumLoginServiceErrorMessages = {
  NETWORK_REQUEST_FAILED: 'Network request failed',
  LOGIN_ATTEMPTS_FAILED: 'LOGIN_ATTEMPTS_FAILED',
  OB_IN_REVISION: 'OB_IN_REVISION',
  MANUAL_DISABLED: 'MANUAL_DISABLED',
  /** The bank keeps the password under an older hash: it must be changed first. */
  EXPIRED_PASSWORD: 'SHA512',
} as const;

/** The status. */
export const EnumLoginServiceErrorStatus = { UNAUTHORIZED: 'UNAUTHORIZED' } as const;
