type ToastHost = {
  show(text: string, long?: boolean, above?: number): void;
  /** Says that a text now lies on the clipboard. */
  showCopied(): void;
};

/** What draws the short notices where the system has none, while it is mounted. */
export const toastHost: { current: ToastHost | null } = { current: null };
