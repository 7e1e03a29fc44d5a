export type ClientNumber = {
  company: string;
  clientId: string;
  /** Explains this number on the start page, in Spanish. */
  situation: string;
  /** The user name of the customer who has saved the number. */
  savedBy?: string;
  /** Unpaid bills: their amounts in pesos, and the days until they are due. */
  bills?: [amount: number, inDays: number][];
  /** Whether the company answers with an empty list instead of an error. */
  silent?: boolean;
  /** Whether the bank refuses payments, because it suspects a fraud. */
  suspicious?: boolean;
};

/** The client numbers that the companies know. Any other has nothing to pay. */
export const clientNumbers: ClientNumber[] = [
  {
    company: 'Eléctrica Jacarandá',
    clientId: '1002384417',
    situation: 'La luz de «cliente»: vence una factura de $ 18.327,40',
    savedBy: 'cliente',
    bills: [[18_327.4, 4]],
  },
  {
    company: 'Gas Los Teros',
    clientId: '20417733',
    situation: 'El gas de «cliente»: dos facturas para elegir',
    savedBy: 'cliente',
    bills: [
      [21_907.15, 8],
      [19_540, 38],
    ],
  },
  {
    company: 'Fibra Calandria',
    clientId: '88120436',
    situation: 'La internet de «cliente»',
    savedBy: 'cliente',
    bills: [[34_500, 15]],
  },
  {
    company: 'Aguas del Ombú',
    clientId: '004711822',
    situation: 'El agua de «cliente»: no debe nada, y se puede adelantar un pago',
    savedBy: 'cliente',
  },
  {
    company: 'Seguros El Aromo',
    clientId: '552081',
    situation: 'El seguro de «cliente»: está al día, y no acepta adelantos',
    savedBy: 'cliente',
  },
  {
    company: 'Eléctrica Jacarandá',
    clientId: '1002384425',
    situation: 'Una vecina que debe una factura',
    bills: [[12_750.9, 6]],
  },
  {
    company: 'Aguas del Ombú',
    clientId: '004711830',
    situation: 'Debe dos facturas, aunque la empresa cobra de a una',
    bills: [
      [8_400, 2],
      [8_950.5, 32],
    ],
  },
  {
    company: 'Tarjeta Quebracho',
    clientId: '5016001234567890',
    situation: 'Un resumen, o cualquier otro monto',
    bills: [[92_310.75, 9]],
  },
  {
    company: 'Municipalidad del Talar',
    clientId: '3307',
    situation: 'Vence más de lo que hay en la cuenta de casi todos',
    bills: [[2_980_000, 12]],
  },
  {
    company: 'Fibra Calandria',
    clientId: '88120444',
    situation: 'La empresa no contesta nada',
    silent: true,
  },
  {
    company: 'Instituto Los Sauces',
    clientId: '666',
    situation: 'Una factura en la que el banco no confía',
    bills: [[5_000, 3]],
    suspicious: true,
  },
  {
    company: 'Eléctrica Jacarandá',
    clientId: '1002384433',
    situation: 'La luz de «justo», que tiene exactamente lo que debe',
    savedBy: 'justo',
    bills: [[12_500, 1]],
  },
];
