import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { phoneSkips } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

/** After so many the customer can't put it off any longer. */
const MOST_SKIPS = '2';

/** How often this customer has put the check off on this phone, as text. */
async function readSkips(): Promise<string> {
  const key = phoneSkips(SessionStore.user.dni);
  const stored = await storage.getItem(key).catch(noop);
  if (stored) return stored;
  void storage.setItem(key, '0').catch(noop);
  return '0';
}

/** Asks for a validated phone: once per home, and at every return once the customer can't put it off any longer. */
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

  return { isPending: isPending && !validated, skips: skips ?? '0', close: () => setPending(false) };
}
