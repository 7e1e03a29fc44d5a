import { useEffect, useEffectEvent, useState } from 'react';

import { getText } from '@/i18n/getText';
import { onAppState } from '@/platform/appState';
import { type Position, requestPermission, watchPosition } from '@/platform/location';
import { openSettings } from '@/platform/open';
import Toast from '@/utils/Toast';

/** After this time, the map does without a position. Phones without Google's services may never report one. */
const PATIENCE_MS = 10_000;

type Owner = {
  /** Called once with the customer's position, as soon as it is known. */
  onFirst: (position: Position) => void;
  /** Called when the customer refuses or doesn't answer, or the phone can't find its position. */
  onRefused: () => void;
};

/** Returns the customer's current position, if they allow it. */
export function useUserPosition({ onFirst, onRefused }: Owner) {
  const [position, setPosition] = useState<Position>();
  const [state, setState] = useState<'asking' | 'allowed' | 'unknown' | 'refused'>('asking');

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
  const doWithout = useEffectEvent((reason: 'unknown' | 'refused') => {
    if (position) return; // the last known position stays
    setState(reason);
    onRefused();
  });
  const isWatching = state === 'allowed' || state === 'unknown';
  useEffect(
    () =>
      isWatching
        ? watchPosition(
            (next) => take(next),
            () => doWithout('refused'),
          )
        : undefined,
    [isWatching],
  );
  // Some browsers say nothing when their question is closed without an answer.
  const stopWaiting = useEffectEvent(() => (state === 'asking' ? onRefused() : doWithout('unknown')));
  useEffect(() => {
    if (state !== 'asking' && state !== 'allowed') return;
    const timer = setTimeout(() => stopWaiting(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [state]);

  /** Tries once the customer is back from the phone's settings. `watchPosition` reports if it is still refused. */
  function takeUpOnReturn() {
    const stop = onAppState((appState) => {
      if (appState !== 'active') return;
      stop();
      setState('allowed');
    });
  }

  return {
    position,
    isRefused: state === 'refused' || (state === 'unknown' && !position),
    /**
     * Asks for permission again. Once it was refused, the phone no longer asks, so its settings open. Browsers have none
     * to open.
     */
    async askAgain() {
      if (await ask()) return;
      if (await openSettings()) return takeUpOnReturn();
      Toast.show(getText('maps.forbidden'), Toast.duration.LONG);
    },
  };
}
