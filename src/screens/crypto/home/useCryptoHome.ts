import { CryptoService } from '@/services/CryptoService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { tellServiceFailure } from '../tellServiceFailure';
import { splitCoins } from './splitCoins';
import { useCryptoFlowStatus } from './useCryptoFlowStatus';

/** What stands on the crypto home. The coins are missing while the bank has them off, or can't tell. */
export function useCryptoHome() {
  const { checkCryptoFlowStatus, checkCryptoBuyAndSaleFlowStatus } = useCryptoFlowStatus();
  const coins = useAnswer({
    about: 'coins',
    async ask() {
      if (!(await checkCryptoFlowStatus())) return null;
      const [{ description: warning }, rates, balances] = await Promise.all([
        checkCryptoBuyAndSaleFlowStatus(),
        CryptoService.getRates(),
        CryptoService.getBalances(),
      ]);
      return { ...splitCoins(rates, balances), warning };
    },
    onFailure: (error) => tellServiceFailure(error, noop), // the page offers to ask again
  });
  const guides = useAnswer({ about: 'guides', ask: CryptoService.getVideos });
  const notes = useAnswer({ about: 'notes', ask: CryptoService.getLearningData });
  return { coins, guides: guides.answer ?? [], notes: notes.answer ?? [] };
}
