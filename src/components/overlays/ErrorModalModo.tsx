import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';

import { AppActions } from '@/store/appSlice';
import type { ErrorModalModoState } from '@/store/errorModals';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useStore } from '@/store/useStore';

function tellOnGeneralSheet({ title, subtitle, onPressFirstButton }: ErrorModalModoState): void {
  AppActions.showErrorModo({ errorModalModo: { show: false } });
  showErrorSheet({ title, subtitle, onPressButton: onPressFirstButton });
}

/** For when the sheet's code didn't arrive, as without network: the general sheet is there from the start. */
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
