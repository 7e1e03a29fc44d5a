import { latestDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import { SavingAccountService } from './SavingAccountService';
import type { Movement, SavingAccount } from './SavingAccountService.types';

/** An account's latest movements: they show whether an order has arrived that the bank lists nowhere else. */
export async function lastMovements({ token }: SavingAccount): Promise<Movement[]> {
  const { movements } = await SavingAccountService.getMovements({
    accountNumber: token,
    pageNumber: 1,
    pageSize: 15,
    dateFrom: Formatter.substractDate(1, 'month'),
    dateTo: latestDay(),
  });
  // Without a number, the balance after a movement tells it from others of the same day.
  return movements.map((movement) => ({
    ...movement,
    transactionNum: movement.transactionNum || `${movement.date} ${movement.balance}`,
  }));
}
