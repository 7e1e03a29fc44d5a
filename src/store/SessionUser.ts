/** The logged-in customer. A login replaces the whole record; the end of a session only clears `token`. */
export type SessionUser = {
  profileId: string;
  firstName: string;
  lastName: string;
  doitId: string;
  dni: string;
  dniType: string;
  email: string;
  lastLogin: string;
  username: string;
  /** The bearer token of the session. Never stored on the device. */
  token: string;
  /** Identifies the keychain entry with the secure-phone key. */
  deviceCode: string;
  referralCode: string;
  lastLocation: Record<string, unknown>;
  /** `docId` is the CUIL. */
  taxInfo: { id: string; type: string; docId: string };
  /** Whether this phone is registered as the customer's secure phone. */
  isSecure: boolean;
};
