import { CryptoService } from '@/services/CryptoService';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the limits for buying and selling crypto-currencies. While they are `undefined`, only the bank checks them. */
export function useFetchCryptoSettingsAndStore(onFailure: (error: unknown) => void = noop) {
  const limits = useStore(({ app }) => app.cryptoLimits);
  useAnswer({
    about: 'limits',
    ask: () => briefly(CryptoService.getLimits),
    keep: (payload) => AppActions.setCryptoLimits({ payload }),
    onFailure,
  });
  return { purchase: limits?.purchase, sale: limits?.sale };
}
