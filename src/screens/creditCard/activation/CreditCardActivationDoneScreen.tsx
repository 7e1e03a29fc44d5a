import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { CreditCardActivationFooter } from './CreditCardActivationFooter';

/** The card can be used; its figures follow. */
export const CreditCardActivationDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <CreditCardActivationFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
