import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';

import { AppActions } from '@/store/appSlice';
import type { ErrorModalModoState } from '@/store/errorModals';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useStore } from '@/store/useStore';

function tellOnGeneralSheet({ title, subtitle, onPressFirstButton }: ErrorModalModoState): void {
  AppActions.showErrorModo({ errorModalModo: { show: false } });
  showErrorSheet({ title, subtitle, onPressButton: onPressFirstButton });
}

/** Shows the error in the general sheet, which is always loaded, if the wallet's own sheet can't be loaded. */
function GeneralSheetInstead() {
  const record = useStore((state) => state.app.errorModalModo);
  useEffect(() => {
    if (record.show) tellOnGeneralSheet(record);
  }, [record]);
  return null;
}

const WalletErrorSheet = lazy<ComponentType>(() =>
  import('./WalletErrorSheet').catch(() => ({ default: GeneralSheetInstead })),
);

/** The error sheet of the wallet, over every screen. Its code loads with the first error. */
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
