import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { CryptoExchangeDoneFooter } from './CryptoExchangeDoneFooter';

/** Says that coins were bought or sold. */
export const CryptoExchangeDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <CryptoExchangeDoneFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
