import type { MovementsFilter, SavingAccount } from '@/services/SavingAccountService.types';
import { currentDay } from '@/utils/bankToday';

/** The number of movements on a page. Only the last page has fewer. */
export const PAGE_SIZE = 15;

/** Builds the query for a page of an account's movements. Pages count from 1; dates look like "2025-03-10". */
export const getFilter = (
  account: Pick<SavingAccount, 'token'>,
  pageNumber: number,
  dateFrom: string,
  dateTo = currentDay(),
): MovementsFilter => ({
  pageSize: PAGE_SIZE,
  pageNumber,
  dateFrom,
  dateTo,
  accountNumber: account.token,
});
