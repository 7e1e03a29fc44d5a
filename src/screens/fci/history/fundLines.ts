import { TenureStatusEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import type { FciOperation } from '@/services/FciService.types';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

const PAGE_SIZE = 15;

/** A settled order as a row of a list. Only the first order of a month has a `title`: the month's name. */
export type FundLine = FciOperation & { title?: string };

/** The date given to orders that come without one. */
const UNKNOWN_DAY = '2023-01-01';

export const newestFirst = (operations: readonly FciOperation[]): FciOperation[] =>
  operations
    .map(({ operation, ...order }) => ({
      ...order,
      operation: { ...operation, created: operation.created || UNKNOWN_DAY },
    }))
    .sort((one, other) => other.operation.created.localeCompare(one.operation.created));

export const askOperations = async (page: number, pageSize: number): Promise<FciOperation[]> =>
  newestFirst(await FciService.getOperations({ page, pageSize, operation: { status: TenureStatusEnum.OK } }));

export function withMonths(operations: readonly FciOperation[], shown: readonly FundLine[]): FundLine[] {
  const monthOf = ({ operation }: FciOperation) =>
    capitalizeWords(Formatter.dateMonthYear(operation.created));
  let month = shown.length > 0 ? monthOf(shown.at(-1) as FundLine) : '';
  return operations.map((operation) => {
    const title = monthOf(operation);
    if (title === month) return operation;
    month = title;
    return { ...operation, title };
  });
}

/** Loads one more page of settled orders. */
export const loadFundLines = async (page: number, shown: readonly FundLine[]): Promise<FundLine[]> =>
  withMonths(await askOperations(page, PAGE_SIZE), shown);
