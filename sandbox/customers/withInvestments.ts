import type { CustomerSeed } from './CustomerSeed.ts';

/** Customers with investments. `sandbox/investments` defines what each of them holds. */
export const withInvestments: CustomerSeed[] = [
  {
    username: 'inversora',
    situation: 'Compró dólares MEP: tiene compras en cada estado, listas para acreditar o en camino',
    firstName: 'Carolina',
    lastName: 'Benítez',
    documentNumber: '31245780',
    accounts: [
      { currency: 'ARS', balance: 2_480_000 },
      { currency: 'USD', balance: 940.25 },
    ],
  },
  {
    username: 'contope',
    situation: 'Puede comprar hasta $ 300.000 de dólar MEP por mes',
    firstName: 'Gonzalo',
    lastName: 'Rivas',
    documentNumber: '36451209',
    accounts: [
      { currency: 'ARS', balance: 900_000 },
      { currency: 'USD', balance: 35 },
    ],
  },
  {
    username: 'sincomprobar',
    situation:
      'Para volver a operar dólar MEP tiene que mandar documentación, pero puede acreditar lo que compró',
    firstName: 'Norma',
    lastName: 'Villalba',
    documentNumber: '22987345',
    accounts: [
      { currency: 'ARS', balance: 410_000 },
      { currency: 'USD', balance: 12.5 },
    ],
  },
];
