import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * For a page that ends with a field and what is wrong with it: on a small phone the keyboard leaves no room for the
 * whole page, and then it is the end that must be seen.
 */
export function useEndInSight() {
  const ref = useRef<ScrollViewInstance>(null);
  const showEnd = () => ref.current?.scrollToEnd({ animated: false });
  return { ref, onLayout: showEnd, onContentSizeChange: showEnd };
}
