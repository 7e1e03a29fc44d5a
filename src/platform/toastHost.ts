/** The distance from the screen's lower edge, or its top, where no page has its buttons. */
export type ToastPlace = number | 'top';

type ToastHost = {
  show(text: string, long?: boolean, place?: ToastPlace): void;
  /** Says that a text now lies on the clipboard. */
  showCopied(): void;
};

/** What draws the short notices where the system has none, while it is mounted. */
export const toastHost: { current: ToastHost | null } = { current: null };
