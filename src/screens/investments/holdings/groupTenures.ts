import { TENURES_STATUS } from '@/constants/EnumInvestments';
import type { MepTenure } from '@/services/DollarMepService.types';

export type MepTenureSection = { data: MepTenure[] };

const WAITING: readonly string[] = [TENURES_STATUS.PARKING, TENURES_STATUS.PENDING];

const byDate = (one: MepTenure, other: MepTenure) =>
  one.creditAvailableDate < other.creditAvailableDate
    ? -1
    : Number(one.creditAvailableDate > other.creditAvailableDate);

/** Groups holdings by status, in the bank's order, pending ones sorted by date. Unknown statuses get an empty group. */
export function groupTenures(tenures: readonly MepTenure[]): MepTenureSection[] {
  return [...new Set(tenures.map(({ status }) => status))].map((status) => {
    if (!(status in TENURES_STATUS)) return { data: [] };
    const data = tenures.filter((tenure) => tenure.status === status);
    return { data: WAITING.includes(status) ? data.sort(byDate) : data };
  });
}
