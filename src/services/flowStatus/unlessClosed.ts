import type { FlowType } from '@/constants/FlowTypes';
import { noop } from '@/utils/noop';

import type { FlowNotice } from './noticeOf';
import { whyClosed } from './whyClosed';

type Answered<Answer> = { notice: FlowNotice; answer?: undefined } | { notice?: undefined; answer: Answer };

/**
 * Asks the bank for a feature's data and for its switch at the same time, so that a page waits only once. While the
 * feature is off, the data and their failure are dropped; what `ask` itself puts into the store stays there.
 */
export async function unlessClosed<Answer>(
  flowType: FlowType,
  ask: () => Promise<Answer>,
): Promise<Answered<Answer>> {
  const asked = ask();
  asked.catch(noop);
  const notice = await whyClosed(flowType);
  return notice ? { notice } : { answer: await asked };
}
