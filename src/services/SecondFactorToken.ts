/** The code that the customer typed. Where one is expected, `null` says: this phone is secure, no code needed. */
export type SecondFactorToken = { token: string; value: string; channel: string };
