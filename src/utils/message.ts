import { createRef } from 'react';

/** The app-wide alert, as code anywhere drives it. */
export type MessageHandle = {
  show(
    title?: string,
    description?: string,
    onClose?: () => void,
    onPress?: () => void,
    singleButton?: boolean,
    actionText?: string,
    /** Told once it is hidden, whatever hid it. */
    onGone?: () => void,
  ): void;
  reset(): void;
  /** Hides the alert and runs no callback. */
  close(): void;
};

/** Holds the mounted alert; nothing before the root has drawn it. */
export const Message = createRef<MessageHandle>();
