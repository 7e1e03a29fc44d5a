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
    return []; // skips an unreadable message, so that the others are still shown
  }
}

/** Parses the messages of the inbox, each of which is a JSON text. */
export const readNotifications = (messages: readonly string[]): Notification[] =>
  messages.flatMap(readNotification);
