/** A message of the inbox, as far as the app shows it. */
export type Notification = {
  id: string;
  isRead: boolean;
  title: string;
  text: string;
  /** Into the app. */
  link: string | undefined;
};
