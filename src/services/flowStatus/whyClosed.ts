import type { FlowType } from '@/constants/FlowTypes';

import { FlowStatusService } from '../FlowStatusService';
import { type FlowNotice, noticeOf, type PlainNotice } from './noticeOf';

/** Nothing while the bank offers a feature, else why not, for who tells that in a way of their own. Never fails. */
export async function whyClosed(flowType: FlowType, plain?: PlainNotice): Promise<FlowNotice | undefined> {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(flowType);
  return flowStatusType === 'ENABLED' ? undefined : noticeOf(description, plain);
}
