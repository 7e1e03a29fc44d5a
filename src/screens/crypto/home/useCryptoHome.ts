import { useNavigation } from '@react-navigation/native';

import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { CryptoService } from '@/services/CryptoService';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { showErrorSheet } from '@/store/showErrorSheet';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

import { tellServiceFailure } from '../tellServiceFailure';

/** Makes a notice of a plain text. An empty text gives an empty body, which hides the notice. */
const plainNotice = (text: string) => ({ title: getText('upps'), body: text && getText('retryAgain') });

/** Thrown while the bank has closed this area. */
const closed = new Error('Crypto is closed');

/** Loads the coins' prices, and the bank's notice if they can't be traded now. */
async function askPrices() {
  const { answer } = await unlessClosed(FlowTypes.CRYPTO_ACCESS, () =>
    Promise.all([
      CryptoService.getRates(),
      whyClosed(FlowTypes.CRYPTO_BUY, plainNotice),
      whyClosed(FlowTypes.CRYPTO_SALE, plainNotice),
    ]),
  );
  if (!answer) throw closed;
  const [rates, buying, selling] = answer;
  return { rates, warning: buying ?? selling };
}

/** Loads the contents of the crypto home. Coins can be bought even if the customer's own ones can't be loaded. */
export function useCryptoHome() {
  const { goBack } = useNavigation();
  const prices = useAnswer({
    ask: askPrices,
    onFailure(error, asking) {
      if (error !== closed) return tellServiceFailure(error, () => tellLoadFailure(error, asking));
      showErrorSheet({
        title: getText('crypto.errors.flowStatus.title'),
        subtitle: getText('crypto.errors.flowStatus.subtitle'),
        buttonText: getText('ok'),
        onPressButton: goBack,
      });
    },
  });
  const balances = useUnlessLate(
    useAnswer({
      isOptional: true,
      ask: CryptoService.getBalances,
      onFailure: (error) => tellServiceFailure(error, noop), // no message: the page has a link to retry
    }),
    prices.loading,
  );
  const guides = useAnswer({ isOptional: true, isFixed: true, ask: CryptoService.getVideos });
  const notes = useAnswer({ isFixed: true, ask: CryptoService.getLearningData });
  return {
    prices,
    balances,
    guides,
    notes,
    refresh() {
      prices.askAgain();
      balances.askAgain();
      guides.askAgain();
      notes.askAgain();
    },
  };
}
