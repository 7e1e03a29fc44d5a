import type { Bank } from './Bank.ts';
import type { Customer } from './Customer.ts';

export type PerCustomer<File> = (customer: Customer) => File;

/**
 * An area's state that is one file per customer: `area<PerCustomer<File>>({ start: perCustomer(…) })`. Each is opened
 * with the customer, not at the first look: what it begins with would else hold what has happened since.
 */
export const perCustomer =
  <File>(open: (customer: Customer, bank: Bank) => File) =>
  (bank: Bank): PerCustomer<File> => {
    const files = new Map<Customer, File>();
    const fileOf = (customer: Customer) => {
      const file = files.get(customer) ?? open(customer, bank);
      files.set(customer, file);
      return file;
    };
    bank.forEveryCustomer(fileOf);
    return fileOf;
  };
