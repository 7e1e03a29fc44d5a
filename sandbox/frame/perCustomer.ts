import type { Bank } from './Bank.ts';
import type { Customer } from './Customer.ts';

export type PerCustomer<File> = (customer: Customer) => File;

/**
 * An area's state that is one file per customer: `area<PerCustomer<File>>({ start: perCustomer(…) })`. Each is opened
 * at its first use, because somebody may become a customer while the bank runs.
 */
export const perCustomer =
  <File>(open: (customer: Customer, bank: Bank) => File) =>
  (bank: Bank): PerCustomer<File> => {
    const files = new Map<string, File>();
    return (customer) => {
      const file = files.get(customer.username) ?? open(customer, bank);
      files.set(customer.username, file);
      return file;
    };
  };
