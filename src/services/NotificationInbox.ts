import type { EngagementService, InboxMessage } from '@/platform/engagement';

let service: EngagementService | undefined;

/** The one door to the inbox of campaign messages. Before `initialize` it stays silent. */
const NotificationInbox = {
  initialize(handle: EngagementService): void {
    service = handle;
    handle.openInbox();
  },
  getAllNotifications(callback: (error: unknown, messages: InboxMessage[]) => void): void {
    service?.getAllMessages(callback);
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
