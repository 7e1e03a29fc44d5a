import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { phoneSkips } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

/** After this many postponements, the customer has to validate their phone. */
const MOST_SKIPS = '2';

/** Reads how often this customer has postponed the check on this phone, as text. */
async function readSkips(): Promise<string> {
  const key = phoneSkips(SessionStore.user.dni);
  const stored = await storage.getItem(key).catch(noop);
  if (stored) return stored;
  void storage.setItem(key, '0').catch(noop);
  return '0';
}

/** Asks the customer to validate their phone: once, or on every visit of the home if it can't be postponed any more. */
export function usePhoneCheck() {
  const validated = useStore((state) => state.app.validatedPhone);
  const [skips, setSkips] = useState<string>();
  const [isPending, setPending] = useState(false);
  const asked = useRef(false);

  useEffect(() => {
    void readSkips().then(setSkips);
  }, []);

  useFocusEffect(() => {
    if (validated || skips === undefined || (asked.current && skips !== MOST_SKIPS)) return;
    asked.current = true;
    setPending(true);
  });

  return {
    isPending: isPending && !validated,
    isForced: skips === MOST_SKIPS,
    skips: skips ?? '0',
    close: () => setPending(false),
  };
}
