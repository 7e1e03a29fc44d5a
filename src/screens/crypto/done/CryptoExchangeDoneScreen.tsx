import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { CryptoExchangeDoneFooter } from './CryptoExchangeDoneFooter';

/** Coins that were bought or sold. */
export const CryptoExchangeDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <CryptoExchangeDoneFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
