import { FlowTypes } from '@/constants/FlowTypes';
import { FixedTermService } from '@/services/FixedTermService';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TooltipService } from '@/services/TooltipService';
import { noop } from '@/utils/noop';

import { depositsOf } from './depositsOf';

/** The customer's deposits, or why there is no business with them today. */
export async function loadFixedTerms() {
  SavingAccountService.getSavingsAccount().catch(noop); // a new deposit begins with the balances in the store
  const { notice, answer } = await unlessClosed(FlowTypes.FIXED_TERMS, () =>
    FixedTermService.pendings(false),
  );
  if (notice) return { isClosed: true, notice } as const;
  TooltipService.need(({ fixedTerms }) => fixedTerms?.tempStockLimit).catch(noop); // for the amount of a new one
  return { isClosed: false, ...depositsOf(answer) } as const;
}
