import type { FlowType } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

import { whyClosed } from './whyClosed';

/** Whether the bank offers a feature now. If not, the customer is told why, and `onClose` follows. */
export async function isOffered(flowType: FlowType, onClose: () => void = noop): Promise<boolean> {
  const notice = await whyClosed(flowType);
  if (notice) Message.current?.show(notice.title, notice.body, onClose, onClose, true, getText('ok'));
  return !notice;
}
