/** The distance from the screen's lower edge in points; "top" for pages with buttons at the bottom. */
export type ToastPlace = number | 'top';

type ToastHost = {
  show(text: string, long?: boolean, place?: ToastPlace): void;
  /** Tells the customer whether a text was copied. */
  showCopied(isCopied: boolean): void;
};

/** The component that draws toasts on systems without their own, while it is mounted. */
export const toastHost: { current: ToastHost | null } = { current: null };
