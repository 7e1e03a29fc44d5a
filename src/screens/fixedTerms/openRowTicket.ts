import { FixedTermService } from '@/services/FixedTermService';
import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { fixedTermTicketOf } from '@/services/fixedTermTicketOf';
import { TemplateService } from '@/services/TemplateService';
import { showDocument } from '@/store/showDocument';
import { inTime } from '@/utils/inTime';
import type { WaitFor } from '@/utils/useLoading';

async function saveRowTicket(row: FixedTermSimulationRow, operationNumber: string): Promise<string> {
  // Confirmed after midnight, the deposit begins a day later than simulated. Only the bank's list tells.
  const deposits = await inTime(() => FixedTermService.pendings(false)).catch(() => []);
  const { creationDate, expirationDate } = deposits.find(({ id }) => id === operationNumber) ?? row;
  const deposit = {
    number: operationNumber,
    capital: row.capital,
    interest: row.interests,
    tna: row.rate,
    currencyCode: row.currency,
    instruction: BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT,
    creationDate,
    expirationDate,
    operationDate: creationDate,
  };
  return TemplateService.getFixedTermTicket(fixedTermTicketOf(deposit));
}

/** Opens the receipt of a deposit that was just made. */
export const openRowTicket = (
  row: FixedTermSimulationRow,
  operationNumber: string,
  waitFor: WaitFor,
): Promise<void> => showDocument(waitFor(saveRowTicket(row, operationNumber)));
