import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { showDocument } from '@/store/showDocument';

import { saveTicket } from './saveTicket';

/** Opens the receipt of a deposit that was just made. */
export const openRowTicket = (row: FixedTermSimulationRow, operationNumber: string): Promise<void> =>
  showDocument(
    saveTicket({
      operationNumber,
      instruction: BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT,
      interests: row.interests,
      amount: row.capital,
      currency: row.currency,
      expirationDate: row.expirationDate,
      constitutionDate: row.creationDate,
      operationDate: row.creationDate,
      tnaPercent: row.rate,
    }),
  );
