import { getText } from '@/i18n/getText';

export type FlowNotice = { title: string; body: string };
/** What is said when the bank names no title: with its plain text, or an empty one. */
export type PlainNotice = (text: string) => FlowNotice;

const usual: PlainNotice = (text) => ({
  title: getText('information'),
  body: text || getText('alertError.subtitle'),
});

/** The words for a feature that is off: the bank sends a plain text, or a title and a body as JSON. */
export function noticeOf(description = '', plain = usual): FlowNotice {
  try {
    const { title = '', body = '' }: Partial<FlowNotice> = JSON.parse(description) ?? {};
    return { title, body };
  } catch {
    return plain(description);
  }
}
