import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';

import { fitAboveKeyboard } from '@/components/modals/fitAboveKeyboard.web';

const look = {
  position: 'fixed',
  inset: '0',
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  padding: '0',
  border: '0',
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
} satisfies Partial<CSSStyleDeclaration>;

function createLayer(): HTMLElement {
  const layer = document.createElement('div');
  layer.popover = 'manual';
  Object.assign(layer.style, look);
  return layer;
}

function show(layer: HTMLElement): void {
  const dialog = [...document.querySelectorAll('dialog:modal')].at(-1);
  (dialog ?? document.body).append(layer);
  layer.showPopover?.();
}

/**
 * A layer over everything. It uses the browser's top layer, because nothing else covers an open dialog, and lies inside
 * that dialog, because screen readers ignore everything else.
 */
export function AboveAll({ children }: { children: ReactNode }) {
  const [layer, setLayer] = useState<HTMLElement>();
  useLayoutEffect(() => {
    const own = createLayer();
    show(own);
    const forgetKeyboard = fitAboveKeyboard(own);
    const stay = new MutationObserver(() => {
      if (own.isConnected) return;
      own.ariaHidden = 'true'; // has been read out already
      show(own); // its dialog has closed
    });
    stay.observe(document.body, { childList: true });
    setLayer(own); // only now: outside of the document, the children wouldn't glide in
    return () => {
      stay.disconnect();
      forgetKeyboard();
      own.remove();
    };
  }, []);
  return layer ? createPortal(children, layer) : null;
}
