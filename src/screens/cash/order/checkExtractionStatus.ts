import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

/** Whether cash can be ordered. While the bank has it switched off, the customer is told so; `onClose` follows. */
export async function checkExtractionStatus(onClose: () => void = noop): Promise<boolean> {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(FlowTypes.CASH_EXTRACTIONS);
  if (flowStatusType === 'ENABLED') return true;
  const { title, body } = noticeOf(description);
  Message.current?.show(title, body || getText('information'), onClose, onClose, true, getText('ok'));
  return false;
}
