import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Whether the bank has its credit cards on. If not, the customer is told why. */
export async function checkCreditCardFlowStatus(): Promise<boolean> {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(FlowTypes.CREDIT_CARDS);
  if (flowStatusType === 'ENABLED') return true;
  showMessageInfo(noticeOf(description).body);
  return false;
}
