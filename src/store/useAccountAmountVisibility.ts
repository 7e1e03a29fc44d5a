import { useEffect, useRef, useState } from 'react';

import { getItem, setItem } from '@/platform/storage';
import { Logger } from '@/utils/Logger';

const KEY = 'IsAmountVisible';

async function readVisible(): Promise<boolean> {
  try {
    return (await getItem(KEY)) !== 'false';
  } catch (error) {
    Logger.log('Error al leer IsAmountVisible', error);
    return true;
  }
}

/** Stores whether amounts are visible. Returns the value that is stored now: the old one after a failure. */
async function storeVisible(visible: boolean): Promise<boolean> {
  try {
    await setItem(KEY, String(visible));
    return visible;
  } catch (error) {
    Logger.log('Error al guardar IsAmountVisible', error);
    return !visible;
  }
}

/** Whether amounts are visible or hidden, and a function to toggle that. */
export function useAccountAmountVisibility() {
  const [isVisible, setIsVisible] = useState(true);
  // Each toggle waits for the one before, so that fast presses don't get lost.
  const latest = useRef(Promise.resolve(true));

  useEffect(() => {
    latest.current = readVisible();
    void latest.current.then(setIsVisible);
  }, []);

  async function toggleVisibility(): Promise<void> {
    latest.current = latest.current.then((visible) => storeVisible(!visible));
    setIsVisible(await latest.current);
  }

  return { isVisible, toggleVisibility };
}
