import type { CustomerSeed } from './CustomerSeed.ts';

/** Customers for borderline cases of bill payments. */
export const withBills: CustomerSeed[] = [
  {
    username: 'justo',
    situation: 'Tiene en la cuenta exactamente lo que debe de luz: $ 12.500',
    firstName: 'Justo',
    lastName: 'Paredes',
    documentNumber: '26543219',
    accounts: [{ currency: 'ARS', balance: 12_500 }],
  },
];
