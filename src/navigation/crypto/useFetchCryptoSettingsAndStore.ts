import { useEffect, useState } from 'react';

import { CryptoService } from '@/services/CryptoService';
import { AppActions } from '@/store/appSlice';
import { type CryptoLimits, restrictionsInitialValues } from '@/store/crypto';
import { showGenericError } from '@/store/showGenericError';

async function loadLimits(): Promise<CryptoLimits | undefined> {
  const limits = await CryptoService.getLimits().catch(() => undefined);
  if (limits) AppActions.setCryptoLimits({ payload: limits });
  else showGenericError();
  return limits;
}

/** The limits of buying and selling coins, asked for once by the screen that opens the way to both. */
export function useFetchCryptoSettingsAndStore() {
  const [{ limits, loading }, setState] = useState({ limits: restrictionsInitialValues, loading: true });

  useEffect(() => {
    void loadLimits().then((limits = restrictionsInitialValues) => setState({ limits, loading: false }));
  }, []);

  return { loading, ...limits };
}
