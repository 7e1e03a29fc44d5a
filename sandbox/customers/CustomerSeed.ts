export type CustomerSeed = {
  username: string;
  /** Spanish, for the start page: what can be tried with this customer. */
  situation: string;
  firstName: string;
  lastName: string;
  documentNumber: string;
  email?: string;
  phone?: { areaCode: string; number: string; validated: boolean };
  /** ACTIVE when absent. */
  state?: CustomerState;
  /** The password is still kept as the old hash: it must be changed before the next login. */
  oldHash?: boolean;
  /** Every login was tried and failed: only a new password helps. */
  noTriesLeft?: boolean;
  accounts: AccountSeed[];
};

export type CustomerState = 'ACTIVE' | 'BLOCKED' | 'IN_REVISION' | 'DISABLED';

export type AccountSeed = {
  currency: 'ARS' | 'USD' | 'EUR';
  /** Today, in units of the currency. */
  balance: number;
  /** Two years of everyday movements lead to that balance. */
  lived?: boolean;
  /** So many movements lead to it, from the first day of the month so many months ago; 2 are this one and the last. */
  traded?: { movements: number; months: number };
  status?: 'ACTIVE' | 'CREDIT_BLOCK' | 'DEBIT_BLOCK' | 'TOTAL_BLOCK' | 'DEACTIVE';
};
