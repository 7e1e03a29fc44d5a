import type { FlowType } from '@/constants/FlowTypes';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { whyClosed } from './whyClosed';

/** Whether the bank offers now what the customer has pressed. If not, they are told why. */
export async function isOffered(flowType: FlowType): Promise<boolean> {
  const notice = await whyClosed(flowType);
  if (notice) showMessageInfo(notice.body, notice.title);
  return !notice;
}
