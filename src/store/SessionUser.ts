/** The logged-in customer. A login replaces the whole record; the end of a session empties `token` alone. */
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
  /** Sent as Bearer with every call of the logged-in customer. Never stored. */
  token: string;
  /** Names the keychain entry that holds the secure-phone key. */
  deviceCode: string;
  referralCode: string;
  lastLocation: Record<string, unknown>;
  /** `docId` is the CUIL. */
  taxInfo: { id: string; type: string; docId: string };
  /** The phone is registered as secure. */
  isSecure: boolean;
};
