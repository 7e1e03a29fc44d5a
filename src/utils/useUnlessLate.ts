import { useState } from 'react';

import { useIsSeen } from './useIsSeen';

/**
 * Returns an answer that decides the layout of a page, but `undefined` if it came after the page had opened without it:
 * the buttons would move under the customer's finger. It counts from the next loader or visit on. Refreshes of an answer
 * that came in time always count.
 */
export function useUnlessLate<Answer>(answer: Answer | undefined, isCovered: boolean): Answer | undefined {
  const isSeen = useIsSeen();
  const [wasMissing, setMissing] = useState(false);
  const isMissing = isSeen && !isCovered && (wasMissing || answer === undefined);
  if (isMissing !== wasMissing) setMissing(isMissing);
  return isMissing ? undefined : answer;
}
