/**
 * The people who bank here, one per situation, listed on the bank's start page. All begin with the password
 * `Demo1234`. What a feature knows of them (cards, loans, funds …) stands in that feature's area, by user name.
 */
export const PASSWORD = 'Demo1234';

export type CustomerSeed = {
  username: string;
  /** Spanish, for the start page: what can be tried with this customer. */
  situation: string;
  firstName: string;
  lastName: string;
  documentNumber: string;
  email?: string;
  phone?: { areaCode: string; number: string; validated: boolean };
  /** ACTIVE when absent. */
  state?: CustomerState;
  /** The password is still kept as the old hash: it must be changed before the next login. */
  oldHash?: boolean;
  /** Every login was tried and failed: only a new password helps. */
  noTriesLeft?: boolean;
  accounts: AccountSeed[];
};

export type CustomerState = 'ACTIVE' | 'BLOCKED' | 'IN_REVISION' | 'DISABLED';

export type AccountSeed = {
  currency: 'ARS' | 'USD' | 'EUR';
  /** Today, in units of the currency. */
  balance: number;
  /** Two years of everyday movements lead to that balance. */
  lived?: boolean;
  /** So many movements lead to it, from the first day of the month so many months ago; 2 are this one and the last. */
  traded?: { movements: number; months: number };
  status?: 'ACTIVE' | 'CREDIT_BLOCK' | 'DEBIT_BLOCK' | 'TOTAL_BLOCK' | 'DEACTIVE';
};

export const customerSeeds: CustomerSeed[] = [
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
    username: 'bloqueado',
    situation: 'No puede ingresar: sus claves están bloqueadas',
    firstName: 'Hernán',
    lastName: 'Vidal',
    documentNumber: '25432109',
    state: 'BLOCKED',
    accounts: [{ currency: 'ARS', balance: 5000 }],
  },
  {
    username: 'enrevision',
    situation: 'No puede ingresar: el banco verifica sus datos',
    firstName: 'Carolina',
    lastName: 'Ibáñez',
    documentNumber: '38109876',
    state: 'IN_REVISION',
    accounts: [{ currency: 'ARS', balance: 0 }],
  },
  {
    username: 'clavevieja',
    situation: 'Su contraseña venció: tiene que cambiarla para ingresar',
    firstName: 'Norberto',
    lastName: 'Luna',
    documentNumber: '14321098',
    oldHash: true,
    accounts: [{ currency: 'ARS', balance: 212_300 }],
  },
  {
    username: 'sinintentos',
    situation: 'Agotó sus intentos de ingreso: tiene que recuperar la contraseña',
    firstName: 'Rocío',
    lastName: 'Maidana',
    documentNumber: '36543210',
    noTriesLeft: true,
    accounts: [{ currency: 'ARS', balance: 74_900 }],
  },
  {
    username: 'deshabilitado',
    situation: 'No puede ingresar ni recuperar su contraseña: el banco lo deshabilitó',
    firstName: 'Gastón',
    lastName: 'Benítez',
    documentNumber: '22109873',
    state: 'DISABLED',
    accounts: [{ currency: 'ARS', balance: 1200 }],
  },
  {
    username: 'telefonofijo',
    situation: 'Su teléfono es una línea fija: no recibe códigos para recuperar la contraseña',
    firstName: 'Elsa',
    lastName: 'Ramírez',
    documentNumber: '10987654',
    phone: { areaCode: '11', number: '43210987', validated: true },
    accounts: [{ currency: 'ARS', balance: 61_750 }],
  },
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
  {
    username: 'agendada',
    situation:
      'Tiene tres transferencias programadas, una en pausa, y otra que espera porque ese día no había saldo',
    firstName: 'Mariana',
    lastName: 'Godoy',
    documentNumber: '32654987',
    accounts: [{ currency: 'ARS', balance: 61_300 }],
  },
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
