import type { Bank } from './Bank.ts';
import type { Customer } from './Customer.ts';

export type PerCustomer<File> = (customer: Customer) => File;

/**
 * Keeps one record per customer as an area's state: `area<PerCustomer<File>>({ start: perCustomer(…) })`. A record is
 * created with its customer, not at its first use: the movements that it starts from would then include newer ones.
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
