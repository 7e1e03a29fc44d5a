type ToastHost = {
  /** `bottom` is the distance from the screen's lower edge. */
  show(text: string, long: boolean, bottom?: number): void;
  /** Says that a text now lies on the clipboard. */
  showCopied(): void;
};

/** What draws the short notices where the system has none, while it is mounted. */
export const toastHost: { current: ToastHost | null } = { current: null };
