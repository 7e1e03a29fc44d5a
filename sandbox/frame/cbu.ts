const checkDigit = (digits: string, weights: number[]) =>
  (10 - (weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 10)) % 10;

const checkBank = (digits: string) => digits + checkDigit(digits, [7, 1, 3, 9, 7, 1, 3]);
const checkAccount = (digits: string) => digits + checkDigit(digits, [3, 9, 7, 1, 3, 9, 7, 1, 3, 9, 7, 1, 3]);

/** The 22 digits of an account, with both check digits: 7 for bank and branch, 13 for the account. */
export const cbuOf = (bank: string, account: string) => checkBank(bank) + checkAccount(account);

/** Whether the digits can belong to an account at all. A CVU is made in the same way. */
export const isCbu = (digits: string) =>
  /^\d{22}$/.test(digits) && digits === cbuOf(digits.slice(0, 7), digits.slice(8, 21));
