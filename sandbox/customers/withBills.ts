import type { CustomerSeed } from './CustomerSeed.ts';

/** For what happens at the edge of a payment. */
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
