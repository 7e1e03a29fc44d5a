import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';

import { openTicket } from './openTicket';

/** Opens the receipt of a deposit that was just made. */
export const openRowTicket = (row: FixedTermSimulationRow, operationNumber: string): Promise<boolean> =>
  openTicket(async () => ({
    operationNumber,
    instruction: BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT,
    interests: row.interests,
    amount: row.capital,
    currency: row.currency,
    expirationDate: row.expirationDate,
    constitutionDate: row.creationDate,
    operationDate: row.creationDate,
    tnaPercent: row.rate,
  }));
