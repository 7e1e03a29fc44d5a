import { CryptoService } from '@/services/CryptoService';
import { AppActions } from '@/store/appSlice';
import type { tellLoadFailure } from '@/store/tellLoadFailure';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the limits for buying and selling crypto-currencies. While they are `undefined`, only the bank checks them. */
export function useFetchCryptoSettingsAndStore(onFailure: typeof tellLoadFailure = noop) {
  const limits = useStore(({ app }) => app.cryptoLimits);
  useAnswer({
    isOptional: true,
    ask: CryptoService.getLimits,
    onFailure,
    keep: (payload) => AppActions.setCryptoLimits({ payload }),
  });
  return { purchase: limits?.purchase, sale: limits?.sale };
}
