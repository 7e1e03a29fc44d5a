import { FlowTypes } from '@/constants/FlowTypes';
import { FixedTermService } from '@/services/FixedTermService';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { TooltipService } from '@/services/TooltipService';
import { noop } from '@/utils/noop';

import { depositsOf } from './depositsOf';

/** The customer's deposits, or why there is no business with them today. */
export async function loadFixedTerms() {
  const notice = await whyClosed(FlowTypes.FIXED_TERMS);
  if (notice) return { isClosed: true, notice } as const;
  TooltipService.need(({ fixedTerms }) => fixedTerms?.tempStockLimit).catch(noop); // for the amount of a new one
  return { isClosed: false, ...depositsOf(await FixedTermService.pendings(false)) } as const;
}
