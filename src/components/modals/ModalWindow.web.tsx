import { type CSSProperties, type SyntheticEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import { fitAboveKeyboard } from './fitAboveKeyboard.web';
import type { ModalWindowProps } from './ModalWindow';

function open(dialog: HTMLDialogElement) {
  dialog.autofocus = true; // otherwise the first field inside gets the focus, and opens a phone's keyboard
  dialog.showModal();
  const forgetKeyboard = fitAboveKeyboard(dialog);
  return () => {
    forgetKeyboard();
    dialog.close();
  };
}

/**
 * The browser's own dialog: it stands over everything, other dialogs included, keeps the focus inside and gives it
 * back afterwards, and answers Escape and a phone's back, the topmost one first.
 */
export function ModalWindow({ onBack, label, shown, freesEarly, children }: ModalWindowProps) {
  const free = freesEarly && !shown;
  const host = useRef<HTMLDialogElement>(null);
  const [ready, setReady] = useState(false);

  useLayoutEffect(() => {
    if (!host.current) return;
    const close = open(host.current);
    setReady(true); // from now on a field inside can take the focus
    return close;
  }, []);

  useLayoutEffect(() => {
    const dialog = host.current;
    if (free && dialog) {
      dialog.inert = true;
      dialog.close(); // its style keeps it visible; a dialog that counts as open would catch the next Escape
    } else if (dialog?.inert) {
      dialog.inert = false; // shown again before it had left
      dialog.showModal();
    }
  }, [free]);

  function askToClose(event: SyntheticEvent<HTMLDialogElement>) {
    if (event.target !== event.currentTarget) return; // a file picker inside was cancelled
    event.preventDefault();
    onBack?.();
  }

  /** Reopens a dialog that the browser has closed by itself, as it does when Escape is pressed twice. */
  function stay({ target, currentTarget: dialog }: SyntheticEvent<HTMLDialogElement>) {
    if (target === dialog && dialog.isConnected && !dialog.open && !dialog.inert) dialog.showModal();
  }

  return createPortal(
    <dialog
      ref={host}
      tabIndex={-1}
      aria-label={label}
      closedby={onBack ? 'closerequest' : 'none'}
      onCancel={askToClose}
      onClose={stay}
      style={fullScreen}
    >
      {ready ? children : null}
    </dialog>,
    document.body,
  );
}

const fullScreen: CSSProperties = {
  position: 'fixed',
  display: 'flex',
  flexDirection: 'column',
  inset: 0,
  width: '100%',
  height: '100%',
  maxHeight: 'none',
  padding: 0,
  border: 0,
  outline: 'none',
  background: 'none',
  overflow: 'hidden',
  overscrollBehavior: 'contain',
};
