import type { Customer } from '../frame/Customer.ts';

type Owner = Pick<Customer, 'documentNumber'>;

/** Adds the digit that proves a card's number. */
function withCheckDigit(digits: string) {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const worth = Number(digit) * (index % 2 === 0 ? 2 : 1);
    return total + (worth > 9 ? worth - 9 : worth);
  }, 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/** 15 digits. A customer's second card has another number than the first. */
export const creditCardNumber = ({ documentNumber }: Owner, place: number) =>
  withCheckDigit(`3742${documentNumber.padStart(8, '0')}0${place}`);

/** 16 digits. */
export const debitCardNumber = ({ documentNumber }: Owner, place = 1) =>
  withCheckDigit(`451766${documentNumber.padStart(8, '0')}${place}`);
