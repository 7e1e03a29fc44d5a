import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** How often the customer has come back to this screen. */
export function useReturns(): number {
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState({ isFocused, returns: 0 });
  if (visit.isFocused !== isFocused) setVisit({ isFocused, returns: visit.returns + Number(isFocused) });
  return visit.returns;
}
