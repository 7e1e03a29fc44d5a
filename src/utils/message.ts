import { createRef } from 'react';

/** Controls the app-wide alert. */
export type MessageHandle = {
  show(
    title?: string,
    description?: string,
    onClose?: () => void,
    onPress?: () => void,
    singleButton?: boolean,
    actionText?: string,
    /** Called once the alert is closed or replaced, whatever the reason. */
    onGone?: () => void,
  ): void;
  reset(): void;
  /** Hides the alert. Of its callbacks, only `onGone` is called. */
  close(): void;
};

/** The mounted alert; `null` until the app's root has been drawn. */
export const Message = createRef<MessageHandle>();
