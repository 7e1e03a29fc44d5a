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
    username: 'encamino',
    situation: 'Pidió su primera tarjeta de crédito ayer',
    firstName: 'Bautista',
    lastName: 'Correa',
    documentNumber: '42310765',
    accounts: [{ currency: 'ARS', balance: 187_400 }],
  },
  {
    username: 'mejora',
    situation:
      'Paga su tarjeta de crédito con débito automático, y el banco le ofrece una mejor: la tarjeta Zafir',
    firstName: 'Esteban',
    lastName: 'Acosta',
    documentNumber: '27345678',
    accounts: [
      { currency: 'ARS', balance: 1_905_000 },
      { currency: 'USD', balance: 4200 },
    ],
  },
  {
    username: 'zafir',
    situation: 'Tiene una tarjeta de crédito y espera la Zafir: el correo no encontró a nadie en su casa',
    firstName: 'Renata',
    lastName: 'Molina',
    documentNumber: '31098452',
    accounts: [
      { currency: 'ARS', balance: 1_320_000 },
      { currency: 'USD', balance: 900 },
    ],
  },
  {
    username: 'sinconsumos',
    situation: 'No compró nada con su tarjeta de crédito: no tiene nada para pagar',
    firstName: 'Ofelia',
    lastName: 'Bravo',
    documentNumber: '16543298',
    accounts: [{ currency: 'ARS', balance: 143_250 }],
  },
  {
    username: 'cierrahoy',
    situation: 'El resumen de su tarjeta de crédito cierra hoy',
    firstName: 'Leandro',
    lastName: 'Suárez',
    documentNumber: '29876301',
    accounts: [
      { currency: 'ARS', balance: 720_000 },
      { currency: 'USD', balance: 310 },
    ],
  },
  {
    username: 'porvencer',
    situation: 'Debe solo pesos en su tarjeta de crédito, y vence en dos días',
    firstName: 'Pilar',
    lastName: 'Ledesma',
    documentNumber: '36210984',
    accounts: [{ currency: 'ARS', balance: 684_500 }],
  },
  {
    username: 'pagoparcial',
    situation: 'Pagó menos que el mínimo de su tarjeta de crédito, y vence mañana',
    firstName: 'Ezequiel',
    lastName: 'Toledo',
    documentNumber: '33987120',
    accounts: [{ currency: 'ARS', balance: 512_000 }],
  },
  {
    username: 'vencida',
    situation: 'No pagó su tarjeta de crédito: venció hace tres días',
    firstName: 'Mirta',
    lastName: 'Arias',
    documentNumber: '20198734',
    accounts: [
      { currency: 'ARS', balance: 455_000 },
      { currency: 'USD', balance: 120 },
    ],
  },
  {
    username: 'enmora',
    situation: 'Tiene una deuda con su tarjeta de crédito: el plazo de pago ya pasó',
    firstName: 'Osvaldo',
    lastName: 'Pereyra',
    documentNumber: '18765409',
    accounts: [{ currency: 'ARS', balance: 8_900 }],
  },
  {
    username: 'debito',
    situation: 'Paga el total de su tarjeta Zafir con débito automático',
    firstName: 'Florencia',
    lastName: 'Navarro',
    documentNumber: '30987213',
    accounts: [
      { currency: 'ARS', balance: 2_640_000 },
      { currency: 'USD', balance: 2150 },
    ],
  },
  {
    username: 'pocospesos',
    situation: 'Para pagar su tarjeta de crédito le alcanzan los dólares, pero no los pesos',
    firstName: 'Gonzalo',
    lastName: 'Ferri',
    documentNumber: '35432187',
    accounts: [
      { currency: 'ARS', balance: 21_700 },
      { currency: 'USD', balance: 480 },
    ],
  },
  {
    username: 'bajatarjeta',
    situation: 'Dio de baja su tarjeta de crédito, y ya no la paga desde la app',
    firstName: 'Graciela',
    lastName: 'Duarte',
    documentNumber: '14987623',
    accounts: [{ currency: 'ARS', balance: 96_800 }],
  },
];
