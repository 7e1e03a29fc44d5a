import { getText } from '@/i18n/getText';
import { parseTyped } from '@/utils/parseTyped';

export type FlowNotice = { title: string; body: string };
/** Makes a notice of a plain text, which may be empty, when the bank sends no title and body. */
export type PlainNotice = (text: string) => FlowNotice;

const usual: PlainNotice = (text) => ({
  title: getText('information'),
  body: text || getText('alertError.subtitle'),
});

/** The words for a feature that is off: the bank sends a plain text, or a title and a body as JSON. */
export function noticeOf(description = '', plain = usual): FlowNotice {
  try {
    const { title = '', body = '' }: Partial<FlowNotice> = parseTyped(description) ?? {};
    return { title, body };
  } catch {
    return plain(description);
  }
}
