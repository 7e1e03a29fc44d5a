import type { FlowType } from '@/constants/FlowTypes';
import { noop } from '@/utils/noop';

import type { FlowNotice } from './noticeOf';
import { whyClosed } from './whyClosed';

type Answered<Answer> = { notice: FlowNotice; answer?: undefined } | { notice?: undefined; answer: Answer };

/**
 * Asks the bank for a feature's data and for its switch at the same time, so that a page waits only once. While the
 * feature is off, the data and their failure are dropped. An `ask` that stores its answer must await `isOpen` first.
 */
export async function unlessClosed<Answer>(
  flowType: FlowType,
  ask: (isOpen: Promise<boolean>) => Promise<Answer>,
): Promise<Answered<Answer>> {
  const closed = whyClosed(flowType);
  const asked = ask(closed.then((notice) => !notice));
  asked.catch(noop);
  const notice = await closed;
  return notice ? { notice } : { answer: await asked };
}
