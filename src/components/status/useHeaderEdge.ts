import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { changeNetworkState } from './networkState';

/** Returns the `onLayout` of a screen's header, so that the offline banner doesn't cover it and its back button. */
export function useHeaderEdge() {
  const inFront = useIsFocused();
  const [edge, setEdge] = useState(0);
  useEffect(() => {
    if (!inFront || edge === 0) return;
    changeNetworkState(({ headers }) => ({ headers: [...headers, edge] }));
    return () =>
      changeNetworkState(({ headers }) => {
        const own = headers.indexOf(edge); // another header may have the same edge
        return { headers: headers.filter((_, index) => index !== own) };
      });
  }, [inFront, edge]);
  return ({ nativeEvent }: LayoutChangeEvent) => setEdge(nativeEvent.layout.height);
}
