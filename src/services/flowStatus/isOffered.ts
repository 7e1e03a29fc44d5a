import type { FlowType } from '@/constants/FlowTypes';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { whyClosed } from './whyClosed';

/** Whether the bank offers now what the customer has pressed. If not, they are told why, and `onClose` follows. */
export async function isOffered(flowType: FlowType, onClose: () => void = noop): Promise<boolean> {
  const notice = await whyClosed(flowType);
  if (notice) showMessageInfo(notice.body, notice.title, onClose);
  return !notice;
}
