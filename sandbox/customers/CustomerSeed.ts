export type CustomerSeed = {
  username: string;
  /** Spanish, for the start page: what can be tried with this customer. */
  situation: string;
  firstName: string;
  lastName: string;
  documentNumber: string;
  email?: string;
  phone?: { areaCode: string; number: string; validated: boolean };
  /** Default: "ACTIVE". */
  state?: CustomerState;
  /** Whether the password is stored with an outdated hash: the customer must change it before the next login. */
  oldHash?: boolean;
  /** Whether all login attempts are used up: the customer then needs a new password. */
  noTriesLeft?: boolean;
  accounts: AccountSeed[];
};

export type CustomerState = 'ACTIVE' | 'BLOCKED' | 'IN_REVISION' | 'DISABLED';

export type AccountSeed = {
  currency: 'ARS' | 'USD' | 'EUR';
  /** Today's balance, in pesos, dollars or euros, not in cents. */
  balance: number;
  /** Whether the account has two years of everyday movements. */
  lived?: boolean;
  /** Adds sales and purchases, `movements` in all, spread over the last `months` months. */
  traded?: { movements: number; months: number };
  status?: 'ACTIVE' | 'CREDIT_BLOCK' | 'DEBIT_BLOCK' | 'TOTAL_BLOCK' | 'DEACTIVE';
};
