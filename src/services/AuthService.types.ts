import type { SessionUser } from '@/store/SessionUser';

export type LoginCredentials = {
  userName: string;
  password?: string;
  /** Made with the biometric key, and sent instead of the password. */
  signature?: string | undefined;
};

export type LoginRequest = {
  username: string;
  /** The SHA-512 of the password. */
  password?: string;
  description: string;
  brand: string;
  /** The mobile operator; "W" when unknown. */
  carrier: string;
  model: string;
  notificationId?: string | undefined;
  operatingSystem: string;
  /** Identifies the device. */
  code: string;
  privateDataBiometric: { privateDataEncoded?: string; userName?: string };
};

export type LoginResponse = {
  code: string;
  email: string;
  username: string;
  token: string;
  documentNumber: string;
  documentType: string;
  firstName: string;
  lastName: string;
  cuil: string;
  fiscalDocumentType?: string;
  referralCode: string;
};

export type TaxInfo = SessionUser['taxInfo'] & { documentNumber: string };

/** The data of the customer who has logged in. */
export type User = Pick<
  SessionUser,
  | 'deviceCode'
  | 'email'
  | 'username'
  | 'token'
  | 'dni'
  | 'dniType'
  | 'firstName'
  | 'lastName'
  | 'referralCode'
> & { taxInfo: TaxInfo };

/** The masked e-mail address that something was sent to. */
export type SentTo = { email: string };
/** The masked number of the customer's phone. */
export type PhoneToValidate = { hidenPhone: string };
