/** The account opening in progress. Its screens add fields as they go. */
export type SessionOnboarding = {
  username: string;
  phone: { isValid: boolean; [field: string]: unknown };
  document: {
    documentOrderId: string;
    lastNames: string;
    names: string;
    birthDate: string;
    gender: string;
    number: number;
  };
  /** Pictures as Base64 texts. */
  frontImage: string;
  dorsoImage: string;
  selfie: string;
  lifeTest: { image: string; lifeTestOption: Record<string, unknown> };
  isError: boolean;
  /** A call took longer than the bank allows. */
  hasTimeout: boolean;
  referralCode: string | undefined;
  [field: string]: unknown;
};
