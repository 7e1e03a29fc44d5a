import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** Saves the receipt of a movement, and returns the path of its file. */
export const saveTicket = ({ id, operation }: MepHistoryItem): Promise<string> =>
  DollarMepService.getTicket(operation.subAccount.accountNumber, id);
