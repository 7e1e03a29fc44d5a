import { useState } from 'react';

import { useIsSeen } from './useIsSeen';
import { type Asked, useOptional } from './useOptional';

/**
 * Like `useOptional`, for an answer that would move what customers are about to press. When it comes late, it counts as
 * missing until they retry or come back to the page, or until the page loads it again under a loader.
 */
export function useUnlessLate<Answer extends Asked>(asked: Answer) {
  const known = useOptional(asked);
  const isSeen = useIsSeen();
  const [wasMissing, setMissing] = useState(false);
  const isMissing = isSeen && !known.loading && (wasMissing || known.answer === undefined);
  if (isMissing !== wasMissing) setMissing(isMissing);
  return isMissing ? { ...known, answer: undefined, hasFailed: true } : known;
}
