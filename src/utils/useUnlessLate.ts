import { useState } from 'react';

import { useIsSeen } from './useIsSeen';

type Asked = { answer: unknown; loading: boolean; hasFailed: boolean };

/**
 * For an optional answer (`useAnswer`) that would move what customers are about to press. When it comes late, it counts as
 * missing until they retry or come back to the page. As long as the rest of the page is still covered by a loader, it
 * can't be late.
 */
export function useUnlessLate<Known extends Asked>(known: Known, isCovered = false) {
  const isSeen = useIsSeen();
  const [wasMissing, setMissing] = useState(false);
  const isMissing = isSeen && !isCovered && !known.loading && (wasMissing || known.answer === undefined);
  if (isMissing !== wasMissing) setMissing(isMissing);
  return isMissing ? { ...known, answer: undefined, hasFailed: true } : known;
}
