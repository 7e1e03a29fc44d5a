import type { BankCreditCard } from '../../src/services/CreditCardsService.types.ts';
import { table } from '../frame/table.ts';

export type CardStory = {
  segment: BankCreditCard['segment'];
  status: BankCreditCard['status'];
  /** When the last statement closed; it is due two weeks later. */
  closedDaysAgo?: number;
  /** Both currencies unless said: who has no dollar account buys in pesos. */
  buys?: 'pesos' | 'nothing';
  /** What share of the last statement is paid already. */
  paid?: number;
  debitSize?: 'FULL' | 'MINIMUM';
  isClosed?: boolean;
  /** On its way since then. */
  requestedDaysAgo?: number;
  isMissed?: boolean;
};

const inUse = { segment: 'STANDARD', status: 'APPROVED' } as const;

/** By user name. The bank lists what it offers beside what the customer has. Nobody else has a credit card. */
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
  saldada: [{ segment: 'STANDARD', status: 'INACTIVE', buys: 'nothing' }],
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
