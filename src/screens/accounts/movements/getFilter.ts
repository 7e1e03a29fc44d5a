import type { MovementsFilter, SavingAccount } from '@/services/SavingAccountService.types';
import { bankToday } from '@/utils/bankToday';

/** Movements of a full page: a shorter one is the last. */
export const PAGE_SIZE = 15;

/** The question for one page of an account's movements, counted from 1. Days are texts, "2025-03-10". */
export const getFilter = (
  account: Pick<SavingAccount, 'token'>,
  pageNumber: number,
  dateFrom: string,
  dateTo = bankToday().format('YYYY-MM-DD'),
): MovementsFilter => ({
  pageSize: PAGE_SIZE,
  pageNumber,
  dateFrom,
  dateTo,
  accountNumber: account.token,
});
