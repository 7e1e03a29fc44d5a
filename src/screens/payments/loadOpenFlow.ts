import type { FlowType } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

type Flow = { type: FlowType; noticeOf: (description?: string) => Partial<FlowNotice>; leave: () => void };

/** The lists of a page. When its feature is switched off the page says so and closes, whatever becomes of them. */
export async function loadOpenFlow<Lists>(
  { type, noticeOf, leave }: Flow,
  lists: Promise<Lists>,
): Promise<Lists | undefined> {
  lists.catch(noop); // they may fail before the bank has said whether they matter
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(type);
  if (flowStatusType === 'ENABLED') return lists;
  const { title, body } = noticeOf(description);
  Message.current?.show(title, body, leave, leave, true, getText('ok'));
  return lists.catch(() => undefined);
}
