import type { InboxMessage } from '@/platform/engagement';

import type { Notification } from './Notification';

function readNotification(message: string): Notification[] {
  try {
    const { id, isRead, msg } = JSON.parse(message) as InboxMessage;
    const [content] = msg.content;
    if (!id || !content) return [];
    const address = content.action?.url?.android;
    return [
      {
        id,
        isRead,
        title: content.title.text,
        text: content.message.text,
        link: address?.replacements || address?.defaultValuesSet?.replacements || undefined,
      },
    ];
  } catch {
    return []; // one message that makes no sense hides none of the others
  }
}

/** The messages of an inbox, each of which comes as a text. */
export const readNotifications = (messages: readonly string[]): Notification[] =>
  messages.flatMap(readNotification);
