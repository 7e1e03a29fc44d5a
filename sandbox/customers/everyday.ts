import type { CustomerSeed } from './CustomerSeed.ts';

/** Customers for everyday banking, with accounts of every kind. */
export const everyday: CustomerSeed[] = [
  {
    username: 'cliente',
    situation: 'Una clienta de todos los días: pesos y dólares, con dos años de movimientos',
    firstName: 'Lucía',
    lastName: 'Ferreyra',
    documentNumber: '30123456',
    accounts: [
      { currency: 'ARS', balance: 845_320.75, lived: true },
      { currency: 'USD', balance: 1250.4, lived: true },
    ],
  },
  {
    username: 'amigo',
    situation: 'Otro cliente del mismo banco, para enviarle dinero y verlo llegar',
    firstName: 'Tomás',
    lastName: 'Agüero',
    documentNumber: '28765432',
    accounts: [
      { currency: 'ARS', balance: 152_000 },
      { currency: 'USD', balance: 80 },
    ],
  },
  {
    username: 'sindolares',
    situation: 'Solo tiene cuenta en pesos',
    firstName: 'Marta',
    lastName: 'Quiroga',
    documentNumber: '17654321',
    accounts: [{ currency: 'ARS', balance: 96_410.2 }],
  },
  {
    username: 'euros',
    situation: 'El banco lista sus cuentas en dólares, euros y pesos, en ese orden',
    firstName: 'Bruno',
    lastName: 'Galli',
    documentNumber: '29456781',
    accounts: [
      { currency: 'USD', balance: 320 },
      { currency: 'EUR', balance: 150 },
      { currency: 'ARS', balance: 54_300 },
    ],
  },
  {
    username: 'dosmeses',
    situation: 'Tiene 31 movimientos, repartidos en este mes y el anterior',
    firstName: 'Valeria',
    lastName: 'Costa',
    documentNumber: '34567890',
    accounts: [{ currency: 'ARS', balance: 300_000, traded: { movements: 31, months: 2 } }],
  },
  {
    username: 'comercio',
    situation: 'Cobra y paga todo el día: 2000 movimientos en menos de un año',
    firstName: 'Ramiro',
    lastName: 'Funes',
    documentNumber: '27890123',
    accounts: [{ currency: 'ARS', balance: 2_450_000, traded: { movements: 2000, months: 12 } }],
  },
  {
    username: 'efectivo',
    situation: 'Puede extraer sin tarjeta hasta $ 10.000 por día, y hoy ya extrajo $ 4.000',
    firstName: 'Nicolás',
    lastName: 'Herrera',
    documentNumber: '32109845',
    accounts: [{ currency: 'ARS', balance: 54_000 }],
  },
  {
    username: 'dolarbloqueado',
    situation: 'Su cuenta en dólares no puede recibir dinero',
    firstName: 'Ignacio',
    lastName: 'Peralta',
    documentNumber: '33210987',
    accounts: [
      { currency: 'ARS', balance: 410_000 },
      { currency: 'USD', balance: 600, status: 'CREDIT_BLOCK' },
    ],
  },
  {
    username: 'dolarcerrado',
    situation: 'Su cuenta en dólares está bloqueada por completo',
    firstName: 'Silvina',
    lastName: 'Ojeda',
    documentNumber: '35678123',
    accounts: [
      { currency: 'ARS', balance: 77_150 },
      { currency: 'USD', balance: 90, status: 'TOTAL_BLOCK' },
    ],
  },
  {
    username: 'sinvalidar',
    situation: 'Todavía no validó su teléfono',
    firstName: 'Julieta',
    lastName: 'Sosa',
    documentNumber: '41987654',
    phone: { areaCode: '11', number: '55501234', validated: false },
    accounts: [
      { currency: 'ARS', balance: 38_500 },
      { currency: 'USD', balance: 0 },
    ],
  },
  {
    username: 'nueva',
    situation: 'Abrió su cuenta hoy: todavía no puede transferir ni tiene movimientos',
    firstName: 'Abril',
    lastName: 'Medina',
    documentNumber: '44123987',
    accounts: [
      { currency: 'ARS', balance: 0, status: 'DEACTIVE' },
      { currency: 'USD', balance: 0, status: 'DEACTIVE' },
    ],
  },
  {
    username: 'agendada',
    situation:
      'Tiene tres transferencias programadas, una en pausa, y otra que espera porque ese día no había saldo',
    firstName: 'Mariana',
    lastName: 'Godoy',
    documentNumber: '32654987',
    accounts: [{ currency: 'ARS', balance: 61_300 }],
  },
];
