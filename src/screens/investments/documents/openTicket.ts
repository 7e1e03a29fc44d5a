import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { openPdf } from '@/utils/openPdf';

/** Shows the receipt of a movement. */
export const openTicket = async ({ id, operation }: MepHistoryItem): Promise<void> =>
  openPdf(await DollarMepService.getTicket(operation.subAccount.accountNumber, id));
