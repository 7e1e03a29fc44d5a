import { useNavigation } from '@react-navigation/native';

import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CryptoService } from '@/services/CryptoService';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useAnswer } from '@/utils/useAnswer';

import { tellServiceFailure } from '../tellServiceFailure';
import { splitCoins } from './splitCoins';

/** Makes a notice of a plain text. An empty text gives an empty body, which hides the notice. */
const plainNotice = (text: string) => ({ title: getText('upps'), body: text && getText('retryAgain') });

/** Loads the coins, and the bank's notice if they can't be traded now. */
async function askCoins() {
  const [buying, selling, rates, balances] = await Promise.all([
    whyClosed(FlowTypes.CRYPTO_BUY, plainNotice),
    whyClosed(FlowTypes.CRYPTO_SALE, plainNotice),
    CryptoService.getRates(),
    CryptoService.getBalances(),
  ]);
  return { ...splitCoins(rates, balances), warning: buying ?? selling };
}

/** Loads a list of lessons. `isMissing` says that this has failed. */
function useLesson<Item>(question: { about: string; ask: () => Promise<Item[]> }) {
  const { answer, hasFailed, askAgain } = useAnswer({ ...question, isFixed: true });
  return { items: answer ?? [], isMissing: hasFailed && !answer, askAgain };
}

/** Loads the contents of the crypto home. There are no coins while the bank has closed this area: `answer` is `null`. */
export function useCryptoHome() {
  const { goBack } = useNavigation();
  const coins = useAnswer({
    about: 'coins',
    ask: async () => (await unlessClosed(FlowTypes.CRYPTO_ACCESS, askCoins)).answer ?? null,
    onFirst(known) {
      if (known) return;
      showErrorSheet({
        title: getText('crypto.errors.flowStatus.title'),
        subtitle: getText('crypto.errors.flowStatus.subtitle'),
        buttonText: getText('ok'),
        onPressButton: goBack,
      });
    },
    onFailure: tellServiceFailure,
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
