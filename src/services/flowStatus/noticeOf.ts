import { getText } from '@/i18n/getText';

export type FlowNotice = { title: string; body: string };

/** The words for a feature that is off: the bank sends a plain text, or a title and a body as JSON. */
export function noticeOf(description = ''): FlowNotice {
  try {
    const { title = '', body = '' }: Partial<FlowNotice> = JSON.parse(description) ?? {};
    return { title, body };
  } catch {
    return { title: getText('flowStatus.disabled'), body: description };
  }
}
