import type { FlowType } from '@/constants/FlowTypes';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { whyClosed } from './whyClosed';

/** Whether the bank currently offers a feature. If not, a notice tells the customer why. */
export async function isOffered(flowType: FlowType): Promise<boolean> {
  const notice = await whyClosed(flowType);
  if (notice) showMessageInfo(notice.body, notice.title);
  return !notice;
}
