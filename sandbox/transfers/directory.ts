import type { Bank } from '../frame/Bank.ts';
import { cbuOf } from '../frame/cbu.ts';
import type { Account } from '../frame/Ledger.ts';

/** An account that money can be sent to, in this bank or another. */
export type Destination = {
  cbu: string;
  alias: string;
  bank: string;
  /** Identifies the bank's logo. */
  logoName: string;
  currency: Account['currency'];
  module: string;
  holder: { name: string; cuit: string; personType: 'NATURAL_PERSON' | 'LEGAL_PERSON' };
  /**
   * BLOCKED can't receive transfers. RESTRICTED has received its only transfer in dollars for this month. For
   * NOT_IN_NETWORK, not even the account's holder can be found out.
   */
  state: 'OPEN' | 'BLOCKED' | 'RESTRICTED' | 'NOT_IN_NETWORK';
  /** Explains on the start page what people can try with this account, in Spanish. */
  situation: string;
  /** The account itself, if it is in this bank. */
  account?: Account;
};

const BANKS = {
  LITORAL: { bank: 'Banco del Litoral', code: '9910007' },
  ANDES: { bank: 'Banco de los Andes', code: '9920003' },
  PUERTO: { bank: 'Banco Puerto Nuevo', code: '9930012' },
  // The account numbers of all wallets begin with zeros instead of a bank's code.
  CEIBO: { bank: 'Billetera Ceibo', code: '0000099' },
  OTRO: { bank: 'Cooperativa El Hornero', code: '9980001' },
} as const;

type Elsewhere = Pick<Destination, 'alias' | 'situation'> & {
  at: keyof typeof BANKS;
  holder: string;
  cuit: string;
} & Partial<Pick<Destination, 'currency' | 'state'>>;

const elsewhere: Elsewhere[] = [
  {
    alias: 'paula.ferreyra',
    at: 'LITORAL',
    holder: 'PAULA FERREYRA',
    cuit: '27318765435',
    situation: 'Una persona con cuenta en pesos en otro banco',
  },
  {
    alias: 'paula.dolares',
    at: 'LITORAL',
    holder: 'PAULA FERREYRA',
    cuit: '27318765435',
    currency: 'USD',
    situation: 'Su cuenta en dólares: pedila en pesos para ver el aviso de la moneda',
  },
  {
    alias: 'inmobiliaria.sur',
    at: 'ANDES',
    holder: 'INMOBILIARIA DEL SUR S.A.',
    cuit: '30712345671',
    situation: 'Una empresa',
  },
  {
    alias: 'gomez.y.o.ruiz',
    at: 'PUERTO',
    holder: 'GOMEZ ANA Y/O RUIZ JUAN',
    cuit: '27224567893',
    situation: 'Una cuenta de dos titulares, con una barra en el nombre',
  },
  {
    alias: 'kiosco.ceibo',
    at: 'CEIBO',
    holder: 'MARIO ANTONIO SILVA',
    cuit: '20239876545',
    situation: 'Una billetera virtual, con CVU',
  },
  {
    alias: 'club.norte',
    at: 'OTRO',
    holder: 'CLUB SOCIAL Y DEPORTIVO NORTE',
    cuit: '30698765433',
    situation: 'Una entidad sin logo propio',
  },
  {
    alias: 'lucia.ahorros',
    at: 'ANDES',
    holder: 'LUCIA FERREYRA',
    cuit: '20301234563',
    situation: 'La cuenta en pesos que «cliente» tiene en otro banco',
  },
  {
    alias: 'lucia.dolares',
    at: 'ANDES',
    holder: 'LUCIA FERREYRA',
    cuit: '20301234563',
    currency: 'USD',
    situation: 'La cuenta en dólares que «cliente» tiene en otro banco',
  },
  {
    alias: 'cuenta.cerrada',
    at: 'PUERTO',
    holder: 'RAUL ALBERTO ROMERO',
    cuit: '20178901231',
    state: 'BLOCKED',
    situation: 'No puede recibir transferencias: el banco lo dice al confirmar',
  },
  {
    alias: 'dolares.agotados',
    at: 'PUERTO',
    holder: 'SILVIA ROLDAN',
    cuit: '27203456781',
    currency: 'USD',
    state: 'RESTRICTED',
    situation: 'Ya recibió dólares este mes: el banco lo dice al confirmar',
  },
  {
    alias: 'fuera.de.red',
    at: 'CEIBO',
    holder: 'DESCONOCIDO',
    cuit: '20000000001',
    state: 'NOT_IN_NETWORK',
    situation: 'Una billetera que no está en la red: no se puede validar',
  },
];

/** The accounts in other banks, the same in every practice bank. */
export const directory: readonly Destination[] = elsewhere.map(
  ({ at, holder, cuit, currency = 'ARS', state = 'OPEN', alias, situation }, index) => ({
    cbu: cbuOf(BANKS[at].code, `${cuit}${String(index).padStart(2, '0')}`),
    alias,
    bank: BANKS[at].bank,
    logoName: at,
    currency,
    module: 'CA',
    holder: {
      name: holder,
      cuit,
      personType: cuit.startsWith('30') ? 'LEGAL_PERSON' : 'NATURAL_PERSON',
    },
    state,
    situation,
  }),
);

function inThisBank(bank: Bank, account: Account): Destination {
  const { firstName, lastName, cuil } = bank.customer({ username: account.owner });
  return {
    cbu: account.cbu,
    alias: account.alias,
    bank: 'Lumo',
    logoName: 'LUMO',
    currency: account.currency,
    module: 'CA',
    holder: { name: `${firstName} ${lastName}`.toUpperCase(), cuit: cuil, personType: 'NATURAL_PERSON' },
    state: account.status === 'ACTIVE' || account.status === 'DEBIT_BLOCK' ? 'OPEN' : 'BLOCKED',
    situation: '',
    account,
  };
}

/** Finds an account in any bank by CBU, CVU or alias. Ignores capitals. */
export function findDestination(bank: Bank, reference: string): Destination | undefined {
  const wanted = reference.toLowerCase();
  const isWanted = ({ cbu, alias }: { cbu: string; alias: string }) =>
    cbu === wanted || alias.toLowerCase() === wanted;
  const account = bank.ledger.accounts.find(isWanted);
  return account ? inThisBank(bank, account) : directory.find(isWanted);
}
