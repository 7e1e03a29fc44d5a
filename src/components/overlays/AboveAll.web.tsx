import type { CSSProperties, ReactNode } from 'react';

function show(layer: HTMLDivElement | null) {
  layer?.showPopover?.();
}

/** A layer over everything. It uses the browser's top layer, because nothing else covers an open dialog. */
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
