import type { BankCreditCard } from '../../src/services/CreditCardsService.types.ts';
import { table } from '../frame/table.ts';

export type CardStory = {
  segment: BankCreditCard['segment'];
  status: BankCreditCard['status'];
  /** The days since the last statement closed. It is due two weeks after its closing. */
  closedDaysAgo?: number;
  /** Limits the purchases. Default: both currencies. Customers without a dollar account buy in pesos. */
  buys?: 'pesos' | 'nothing';
  /** The share of the last statement that is already paid, from 0 to 1. */
  paid?: number;
  debitSize?: 'FULL' | 'MINIMUM';
  isClosed?: boolean;
  /** The days since the customer requested the card. */
  requestedDaysAgo?: number;
  isMissed?: boolean;
};

const inUse = { segment: 'STANDARD', status: 'APPROVED' } as const;

/** The initial credit cards by user name, also those that the bank only offers. Nobody else has a credit card. */
export const stories = table<readonly CardStory[]>({
  cliente: [{ segment: 'GOLD', status: 'APPROVED' }],
  oferta: [
    { segment: 'STANDARD', status: 'AVAILABLE' },
    { segment: 'BLACK', status: 'AVAILABLE' },
  ],
  mejora: [
    { ...inUse, debitSize: 'FULL' },
    { segment: 'BLACK', status: 'AVAILABLE' },
  ],
  sinconsumos: [{ ...inUse, buys: 'nothing' }],
  cierrahoy: [{ segment: 'PLATINUM', status: 'APPROVED', closedDaysAgo: 0 }],
  porvencer: [{ ...inUse, buys: 'pesos', closedDaysAgo: 12 }],
  pagoparcial: [{ ...inUse, buys: 'pesos', closedDaysAgo: 13, paid: 0.05 }],
  vencida: [{ ...inUse, closedDaysAgo: 17 }],
  enmora: [{ ...inUse, buys: 'pesos', closedDaysAgo: 25 }],
  debito: [{ segment: 'BLACK', status: 'APPROVED', debitSize: 'FULL' }],
  pocospesos: [{ ...inUse, closedDaysAgo: 8 }],
  bajatarjeta: [{ segment: 'STANDARD', status: 'INACTIVE', buys: 'pesos', isClosed: true }],
  refinancia: [{ segment: 'STANDARD', status: 'INACTIVE' }],
  dolarbloqueado: [{ segment: 'STANDARD', status: 'PENDING_ACTIVATION', requestedDaysAgo: 4 }],
  encamino: [{ segment: 'STANDARD', status: 'IN_PROGRESS', requestedDaysAgo: 1 }],
  saldada: [
    { segment: 'STANDARD', status: 'INACTIVE', buys: 'nothing' },
    { segment: 'STANDARD', status: 'AVAILABLE' },
  ],
  bajazafir: [
    { segment: 'STANDARD', status: 'INACTIVE', buys: 'pesos' },
    { segment: 'BLACK', status: 'AVAILABLE' },
  ],
  doradazafir: [
    { segment: 'GOLD', status: 'APPROVED', buys: 'pesos' },
    { segment: 'BLACK', status: 'AVAILABLE' },
  ],
  zafirpedida: [
    { ...inUse, buys: 'pesos' },
    { segment: 'BLACK', status: 'IN_PROGRESS', requestedDaysAgo: 1 },
  ],
  zafirprimero: [
    { segment: 'BLACK', status: 'AVAILABLE' },
    { ...inUse, buys: 'pesos' },
  ],
  enespera: [{ segment: 'STANDARD', status: 'IN_WAITING_LIST' }],
  listaabierta: [{ segment: 'STANDARD', status: 'WAITING_LIST_OFFER' }],
  zafir: [
    { segment: 'BLACK', status: 'PENDING_ACTIVATION', requestedDaysAgo: 4, isMissed: true },
    { ...inUse, buys: 'pesos' },
  ],
});
