import type { EngagementService } from '@/platform/engagement';

let service: EngagementService | undefined;

/** The inbox of campaign messages. Only works after `initialize`. */
const NotificationInbox = {
  initialize(handle: EngagementService): void {
    service = handle;
    handle.openInbox();
  },
  /** Each message is a JSON text. Before `initialize` the callback gets an error, or the caller would wait for ever. */
  getAllNotifications(callback: (error: unknown, messages: string[]) => void): void {
    if (service) service.getAllMessages(callback);
    else callback(new Error('The inbox is not open yet'), []);
  },
  getNotificationsUnreadCount(callback: (error: unknown, count: number) => void): void {
    service?.getUnreadCount(callback);
  },
  markNotificationAsRead(id: string): void {
    service?.markRead(id);
  },
  deleteNotification(id: string): void {
    service?.deleteMessage(id);
  },
};
export default NotificationInbox;
