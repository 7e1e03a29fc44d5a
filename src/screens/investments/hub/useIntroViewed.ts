import { useEffect, useState } from 'react';

import { introViewed } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

type Viewed = { MEP: boolean; FCI: boolean; OFICIAL: boolean; FIXED_TERMS: boolean };

const NONE: Viewed = { MEP: false, FCI: false, OFICIAL: false, FIXED_TERMS: false };

const keep = (viewed: Viewed) => void storage.setItem(introViewed, JSON.stringify(viewed)).catch(noop);

async function read(): Promise<Viewed> {
  const stored = await storage.getItem(introViewed);
  if (stored) return { ...NONE, ...JSON.parse(stored) };
  keep(NONE);
  return NONE;
}

/** Remembers which introductions were seen on this phone, also after the session. */
export function useIntroViewed() {
  const [introsViewed, setIntrosViewed] = useState(NONE);

  useEffect(() => {
    void read().then(setIntrosViewed, noop); // if this fails, the introductions show again
  }, []);

  return {
    introsViewed,
    setIntroViewed(product: keyof Viewed) {
      const viewed = { ...introsViewed, [product]: true };
      setIntrosViewed(viewed);
      keep(viewed);
    },
  };
}
