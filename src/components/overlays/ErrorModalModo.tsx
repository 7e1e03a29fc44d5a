import { useState } from 'react';

import { useStore } from '@/store/useStore';

import { WalletErrorSheet } from './WalletErrorSheet';

/** The error sheet of the wallet, over every screen. Drawn from the first error on, when its texts are loaded. */
export function ErrorModalModo() {
  const show = useStore((state) => state.app.errorModalModo.show);
  const [needed, setNeeded] = useState(show);
  if (show && !needed) setNeeded(true);
  return needed ? <WalletErrorSheet /> : null;
}
