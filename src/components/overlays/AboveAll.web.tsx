import type { CSSProperties, ReactNode } from 'react';

function show(layer: HTMLDivElement | null) {
  layer?.showPopover?.();
}

/** The browser's own top layer: only there does something stand over an open dialog. */
export function AboveAll({ children }: { children: ReactNode }) {
  return (
    <div ref={show} popover="manual" style={layer}>
      {children}
    </div>
  );
}

const layer: CSSProperties = {
  position: 'fixed',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  padding: 0,
  border: 0,
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
};
