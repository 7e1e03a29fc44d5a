import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { Analytics } from '@/services/Analytics';
import { FixedTermService } from '@/services/FixedTermService';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { TooltipService } from '@/services/TooltipService';
import { noop } from '@/utils/noop';

import { depositsOf } from './depositsOf';

/** The customer's deposits, or why there is no business with them today. */
export async function loadFixedTerms() {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(FlowTypes.FIXED_TERMS);
  if (flowStatusType === 'DISABLED')
    return { isClosed: true, why: noticeOf(description).body || undefined } as const;
  Analytics.track(Events.ACCION_PLAZO_FIJO);
  TooltipService.need(({ fixedTerms }) => fixedTerms?.tempStockLimit).catch(noop); // for the amount of a new one
  return { isClosed: false, ...depositsOf(await FixedTermService.pendings(false)) } as const;
}
