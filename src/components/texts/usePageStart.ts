import { use, useEffect, useRef } from 'react';
import { AccessibilityInfo, TextInput, type TextInstance } from 'react-native';

import { FilledContext } from '@/components/layout/FilledContext';
import { hasModals } from '@/components/modals/openModals';
import { useIsSeen } from '@/utils/useIsSeen';

/** By then a new page has slid in, and a closed sheet is gone. Before that, Android's screen reader can't be moved. */
const SETTLED_MS = 600;

/**
 * Returns props for a page's title, so that Android's screen reader starts there whenever the page comes to the front.
 * By itself, it would read whatever lies where the pressed button was. It stays in a field with the keyboard, and in a
 * sheet until that closes. `words` replace the title's text for the reader.
 */
export function usePageStart(words?: string) {
  const title = useRef<TextInstance>(null);
  const isFilled = use(FilledContext);
  const isSeen = useIsSeen() && isFilled;
  useEffect(() => {
    if (!isSeen) return;
    let isCovered = hasModals();
    let wasTyping = false;
    const timer = setInterval(() => {
      const wasCovered = isCovered;
      isCovered = hasModals();
      if (isCovered || wasCovered) return;
      const isTyping = Boolean(TextInput.State.currentlyFocusedInput());
      // A field of the last page keeps the focus until this page has slid over it, which may take longer.
      if (isTyping && !wasTyping) {
        wasTyping = true;
        return;
      }
      clearInterval(timer);
      if (title.current && !isTyping) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    }, SETTLED_MS);
    return () => clearInterval(timer);
  }, [isSeen]);
  return { ref: title, accessibilityLabel: words };
}
