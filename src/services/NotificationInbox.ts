import type { EngagementService } from '@/platform/engagement';

let service: EngagementService | undefined;
const NOT_OPEN = new Error('The inbox is not open yet');

/**
 * The inbox of campaign messages. Only works after `initialize`: before, the callbacks get an error, or their callers
 * would wait for ever.
 */
const NotificationInbox = {
  initialize(handle: EngagementService): void {
    service = handle;
    handle.openInbox();
  },
  /** Each message is a JSON text. */
  getAllNotifications(callback: (error: unknown, messages: string[]) => void): void {
    if (service) service.getAllMessages(callback);
    else callback(NOT_OPEN, []);
  },
  getNotificationsUnreadCount(callback: (error: unknown, count: number) => void): void {
    if (service) service.getUnreadCount(callback);
    else callback(NOT_OPEN, 0);
  },
  markNotificationAsRead(id: string): void {
    service?.markRead(id);
  },
  deleteNotification(id: string): void {
    service?.deleteMessage(id);
  },
};
export default NotificationInbox;
