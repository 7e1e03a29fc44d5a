import { lazy, Suspense, useState } from 'react';

import { useStore } from '@/store/useStore';

const WalletErrorSheet = lazy(() => import('./WalletErrorSheet'));

/** The wallet's one error sheet, over every screen. It is loaded when the first error comes. */
export function ErrorModalModo() {
  const show = useStore((state) => state.app.errorModalModo.show);
  const [needed, setNeeded] = useState(show);
  if (show && !needed) setNeeded(true);
  return needed ? (
    <Suspense fallback={null}>
      <WalletErrorSheet />
    </Suspense>
  ) : null;
}
