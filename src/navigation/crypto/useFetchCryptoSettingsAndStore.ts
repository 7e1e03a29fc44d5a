import { CryptoService } from '@/services/CryptoService';
import { AppActions } from '@/store/appSlice';
import { restrictionsInitialValues } from '@/store/crypto';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

/** The limits of buying and selling coins, asked for by the screen that opens the way to both. */
export function useFetchCryptoSettingsAndStore() {
  const { answer, loading } = useAnswer({
    about: 'limits',
    ask: CryptoService.getLimits,
    keep: (payload) => AppActions.setCryptoLimits({ payload }),
    onFailure: showGenericError,
  });
  return { loading, ...(answer ?? restrictionsInitialValues) };
}
