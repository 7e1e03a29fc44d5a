/** The parts of an inbox message that the app uses. */
export type Notification = {
  id: string;
  isRead: boolean;
  title: string;
  text: string;
  /** The deep link that a press on the message opens. */
  link: string | undefined;
};
