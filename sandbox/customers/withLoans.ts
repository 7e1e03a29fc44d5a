import type { CustomerSeed } from './CustomerSeed.ts';

/** Customers for each state of a loan. */
export const withLoans: CustomerSeed[] = [
  {
    username: 'prestamo',
    situation: 'Está pagando un préstamo y ya terminó otro',
    firstName: 'Verónica',
    lastName: 'Paz',
    documentNumber: '31876543',
    accounts: [
      { currency: 'ARS', balance: 318_400 },
      { currency: 'USD', balance: 0 },
    ],
  },
  {
    username: 'saldado',
    situation: 'Terminó de pagar su préstamo y puede pedir otro',
    firstName: 'Ramiro',
    lastName: 'Quiroga',
    documentNumber: '29345678',
    accounts: [
      { currency: 'ARS', balance: 142_600 },
      { currency: 'USD', balance: 0 },
    ],
  },
  {
    username: 'refinancia',
    situation: 'El banco le ofrece refinanciar su deuda',
    firstName: 'Daniel',
    lastName: 'Ponce',
    documentNumber: '24567891',
    accounts: [
      { currency: 'ARS', balance: 12_350 },
      { currency: 'USD', balance: 0 },
    ],
  },
];
