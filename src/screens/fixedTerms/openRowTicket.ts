import { FixedTermService } from '@/services/FixedTermService';
import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { showDocument } from '@/store/showDocument';
import { inTime } from '@/utils/inTime';
import type { WaitFor } from '@/utils/useLoading';

import { saveTicket } from './saveTicket';

async function saveRowTicket(row: FixedTermSimulationRow, operationNumber: string): Promise<string> {
  // Confirmed after midnight, the deposit begins a day later than simulated. Only the bank's list tells.
  const deposits = await inTime(() => FixedTermService.pendings(false)).catch(() => []);
  const { creationDate, expirationDate } = deposits.find(({ id }) => id === operationNumber) ?? row;
  return saveTicket({
    operationNumber,
    instruction: BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT,
    interests: row.interests,
    amount: row.capital,
    currency: row.currency,
    expirationDate,
    constitutionDate: creationDate,
    operationDate: creationDate,
    tnaPercent: row.rate,
  });
}

/** Opens the receipt of a deposit that was just made. */
export const openRowTicket = (
  row: FixedTermSimulationRow,
  operationNumber: string,
  waitFor: WaitFor,
): Promise<void> => showDocument(waitFor(saveRowTicket(row, operationNumber)));
