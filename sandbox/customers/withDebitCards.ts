import type { CustomerSeed } from './CustomerSeed.ts';

/** Customers with a special debit card. All others have a new account's virtual card, or already use a plastic one. */
export const withDebitCards: CustomerSeed[] = [
  {
    username: 'recibida',
    situation:
      'Recibió ayer su tarjeta de débito física y todavía no la activó: mientras tanto usa la virtual',
    firstName: 'Milagros',
    lastName: 'Vera',
    documentNumber: '38920165',
    accounts: [{ currency: 'ARS', balance: 173_450 }],
  },
  {
    username: 'renovada',
    situation:
      'Su tarjeta de débito física vence pronto: ya recibió la que la reemplaza, y todavía no la activó',
    firstName: 'Ignacio',
    lastName: 'Quiroga',
    documentNumber: '31457826',
    accounts: [{ currency: 'ARS', balance: 268_900 }],
  },
  {
    username: 'robada',
    situation: 'Le robaron la tarjeta de débito física: la denunció por teléfono y tiene una virtual nueva',
    firstName: 'Hernán',
    lastName: 'Ibarra',
    documentNumber: '30561892',
    accounts: [{ currency: 'ARS', balance: 402_300 }],
  },
  {
    username: 'denuncias',
    situation: 'Ya denunció todas las tarjetas de débito virtuales que se pueden denunciar desde la app',
    firstName: 'Rocío',
    lastName: 'Benítez',
    documentNumber: '39874510',
    accounts: [{ currency: 'ARS', balance: 4_999.99 }],
  },
];
