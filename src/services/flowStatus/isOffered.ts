import type { FlowType } from '@/constants/FlowTypes';
import { currentPage } from '@/utils/currentPage';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { whyClosed } from './whyClosed';

/** Whether the bank currently offers a feature. If not, a notice tells the customer why, if they still wait for it. */
export async function isOffered(flowType: FlowType): Promise<boolean> {
  const asked = currentPage();
  const notice = await whyClosed(flowType);
  if (notice && currentPage() === asked) showMessageInfo(notice.body, notice.title);
  return !notice;
}
