import { useEffect, useEffectEvent, useState } from 'react';

import { type Position, requestPermission, watchPosition } from '@/platform/location';
import { openSettings } from '@/platform/open';

type Owner = {
  /** Told once where the customer is, as soon as that is known. */
  onFirst: (position: Position) => void;
  /** Told that the customer or the phone doesn't say. */
  onRefused: () => void;
};

/** Follows the customer, if they allow it. */
export function useUserPosition({ onFirst, onRefused }: Owner) {
  const [position, setPosition] = useState<Position>();
  const [state, setState] = useState<'asking' | 'allowed' | 'refused'>('asking');

  const ask = () =>
    requestPermission().then((isAllowed) => {
      setState(isAllowed ? 'allowed' : 'refused');
      return isAllowed;
    });
  const askFirst = useEffectEvent(() => ask().then((isAllowed) => (isAllowed ? undefined : onRefused())));
  useEffect(() => void askFirst(), []);

  const take = useEffectEvent((next: Position) => {
    if (!position) onFirst(next);
    setPosition(next);
  });
  const fail = useEffectEvent(() => {
    if (position) return; // the last one known serves on
    setState('refused');
    onRefused();
  });
  useEffect(
    () =>
      state === 'allowed'
        ? watchPosition(
            (next) => take(next),
            () => fail(),
          )
        : undefined,
    [state],
  );

  return {
    position,
    isRefused: state === 'refused',
    /** Once refused, the phone doesn't ask again by itself: only its settings help. */
    askAgain: () => ask().then((isAllowed) => (isAllowed ? undefined : openSettings())),
  };
}
