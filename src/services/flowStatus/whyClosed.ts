import type { FlowType } from '@/constants/FlowTypes';

import { FlowStatusService } from '../FlowStatusService';
import { type FlowNotice, noticeOf, type PlainNotice } from './noticeOf';

/** Why a feature is off; `undefined` while it is on. For callers that show the notice their own way. Never fails. */
export async function whyClosed(flowType: FlowType, plain?: PlainNotice): Promise<FlowNotice | undefined> {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(flowType);
  return flowStatusType === 'ENABLED' ? undefined : noticeOf(description, plain);
}
