import { useLastWhile } from '@/components/modals/useLastWhile';
import { CryptoService } from '@/services/CryptoService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { tellServiceFailure } from '../tellServiceFailure';
import { splitCoins } from './splitCoins';
import { useCryptoFlowStatus } from './useCryptoFlowStatus';

/** What there is to learn. It changes by no order: what came once stays while asking anew fails. */
function useLesson<Item>(question: { about: string; ask: () => Promise<Item[]> }) {
  const { answer, hasFailed, askAgain } = useAnswer(question);
  const items = useLastWhile(answer !== undefined, answer);
  return { items: items ?? [], isMissing: hasFailed && !items, askAgain };
}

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
  const guides = useLesson({ about: 'guides', ask: CryptoService.getVideos });
  const notes = useLesson({ about: 'notes', ask: CryptoService.getLearningData });
  return {
    coins,
    guides,
    notes,
    refresh() {
      coins.askAgain();
      guides.askAgain();
      notes.askAgain();
    },
  };
}
