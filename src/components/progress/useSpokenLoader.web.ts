import { useLayoutEffect } from 'react';

import { pageFocus } from '@/platform/pageFocus.web';

/** Moves the focus from the pressed button to the loader over it, and back afterwards. Returns props for the loader. */
export function useSpokenLoader(visible: boolean, announced: boolean): object {
  // A layout effect is cleaned up before the loader is removed, while the loader may still have the focus.
  useLayoutEffect(() => (visible ? pageFocus.wait() : undefined), [visible]);
  if (!visible) return {};
  return { tabIndex: -1, dataSet: { loader: '' }, ...(announced && { accessibilityLiveRegion: 'polite' }) };
}
