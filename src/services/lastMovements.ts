import Formatter from '@/utils/Formatter';

import { SavingAccountService } from './SavingAccountService';
import type { Movement, SavingAccount } from './SavingAccountService.types';

/** What has just come to an account or left it: it tells of orders that the bank doesn't list elsewhere. */
export async function lastMovements({ token }: SavingAccount): Promise<Movement[]> {
  const { movements } = await SavingAccountService.getMovements({
    accountNumber: token,
    pageNumber: 1,
    pageSize: 15,
    dateFrom: Formatter.substractDate(1, 'day'),
    dateTo: Formatter.substractDate(0, 'day'),
  });
  return movements;
}
