const checkDigit = (digits: string, weights: number[]) =>
  (10 - (weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 10)) % 10;

const checkBank = (digits: string) => digits + checkDigit(digits, [7, 1, 3, 9, 7, 1, 3]);
const checkAccount = (digits: string) => digits + checkDigit(digits, [3, 9, 7, 1, 3, 9, 7, 1, 3, 9, 7, 1, 3]);

/** Returns an account's CBU of 22 digits: 7 for bank and branch, 13 for the account, and a check digit after each. */
export const cbuOf = (bank: string, account: string) => checkBank(bank) + checkAccount(account);

/** Whether a text has 22 digits and both check digits are right. Also for a CVU, which is built in the same way. */
export const isCbu = (digits: string) =>
  /^\d{22}$/.test(digits) && digits === cbuOf(digits.slice(0, 7), digits.slice(8, 21));
