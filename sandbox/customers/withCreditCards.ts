import type { CustomerSeed } from './CustomerSeed.ts';

/** One per state of a credit card. */
export const withCreditCards: CustomerSeed[] = [
  {
    username: 'oferta',
    situation: 'El banco le ofrece su primera tarjeta de crédito. Todavía no hizo el test del inversor',
    firstName: 'Camila',
    lastName: 'Rojas',
    documentNumber: '40765123',
    accounts: [
      { currency: 'ARS', balance: 268_900.5 },
      { currency: 'USD', balance: 35 },
    ],
  },
  {
    username: 'mejora',
    situation: 'Tiene una tarjeta de crédito y el banco le ofrece una mejor',
    firstName: 'Esteban',
    lastName: 'Acosta',
    documentNumber: '27345678',
    accounts: [
      { currency: 'ARS', balance: 1_905_000 },
      { currency: 'USD', balance: 4200 },
    ],
  },
];
