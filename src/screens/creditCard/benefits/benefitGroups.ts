import type { CardBenefit } from '@/services/CreditCardsService.types';

/** Groups benefits by category. The categories keep the order in which they first appear. */
export function benefitGroups(benefits: readonly CardBenefit[]): [category: string, CardBenefit[]][] {
  const groups = new Map<string, CardBenefit[]>();
  for (const benefit of benefits)
    groups.set(benefit.category, [...(groups.get(benefit.category) ?? []), benefit]);
  return [...groups];
}
