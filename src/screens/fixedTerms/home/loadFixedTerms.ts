import { FlowTypes } from '@/constants/FlowTypes';
import { FixedTermService } from '@/services/FixedTermService';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TooltipService } from '@/services/TooltipService';
import { currentDay } from '@/utils/bankToday';
import { noop } from '@/utils/noop';

import { depositsOf } from './depositsOf';

/** Loads the customer's deposits, or the notice that the feature is switched off. */
export async function loadFixedTerms() {
  // For a new deposit, which can be made even if the list of deposits doesn't load.
  SavingAccountService.getBalances().catch(noop);
  TooltipService.need().catch(noop); // its limit
  const { notice, answer } = await unlessClosed(FlowTypes.FIXED_TERMS, () =>
    FixedTermService.pendings(false, currentDay()),
  );
  if (notice) return { isClosed: true, notice } as const;
  return { isClosed: false, ...depositsOf(answer) } as const;
}
