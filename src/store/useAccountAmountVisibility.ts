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

/** Gives what holds afterwards: the old value when the phone couldn't store the new one. */
async function storeVisible(visible: boolean): Promise<boolean> {
  try {
    await setItem(KEY, String(visible));
    return visible;
  } catch (error) {
    Logger.log('Error al guardar IsAmountVisible', error);
    return !visible;
  }
}

/** Whether the customer lets amounts be seen. */
export function useAccountAmountVisibility() {
  const [isVisible, setIsVisible] = useState(true);
  // Each toggle starts from the outcome of the one before, however fast they come.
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
