// The bank's reasons for a refused login, by the field of the answer that contains them.

/** Values of the field `code`. */
export const EnumLoginServiceErrorCodes = { CREDENTIALS_BLOCKED: 'CREDENTIALS_BLOCKED' } as const;

/** Values of the field `message`. */
export const EnumLoginServiceErrorMessages = {
  NETWORK_REQUEST_FAILED: 'Network request failed',
  LOGIN_ATTEMPTS_FAILED: 'LOGIN_ATTEMPTS_FAILED',
  OB_IN_REVISION: 'OB_IN_REVISION',
  MANUAL_DISABLED: 'MANUAL_DISABLED',
  /** The bank stores the password with an older hash: the customer has to choose a new one first. */
  EXPIRED_PASSWORD: 'SHA512',
} as const;

/** Values of the field `status`. */
export const EnumLoginServiceErrorStatus = { UNAUTHORIZED: 'UNAUTHORIZED' } as const;
