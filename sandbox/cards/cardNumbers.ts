import type { Customer } from '../frame/Customer.ts';

type Owner = Pick<Customer, 'documentNumber'>;

/** Adds the check digit to a card number. */
function withCheckDigit(digits: string) {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const worth = Number(digit) * (index % 2 === 0 ? 2 : 1);
    return total + (worth > 9 ? worth - 9 : worth);
  }, 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/** Returns a number of 15 digits. `place` counts the customer's cards, so that each gets another number. */
export const creditCardNumber = ({ documentNumber }: Owner, place: number) =>
  withCheckDigit(`3742${documentNumber.padStart(8, '0')}0${place}`);

/** Returns a number of 16 digits. */
export const debitCardNumber = ({ documentNumber }: Owner, place = 1) =>
  withCheckDigit(`451766${documentNumber.padStart(8, '0')}${place}`);
