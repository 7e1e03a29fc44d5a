import { useEffect, useState } from 'react';

import { useIsSeen } from '@/utils/useIsSeen';

import { markInfoShown } from './markInfoShown';

/**
 * Opens the bank's notice about transfers, once on each phone. Waits until the page `isReady` and in front: customers who
 * are quicker would get the notice over the next page.
 */
export function useInfoOnce(isReady: boolean) {
  const isSeen = useIsSeen();
  const [isOpen, setOpen] = useState(false);
  const isTime = isReady && isSeen;
  useEffect(() => {
    if (isTime) void markInfoShown().then((isFirst) => isFirst && setOpen(true));
  }, [isTime]);
  return { visible: isOpen && isSeen, onClose: () => setOpen(false) };
}
