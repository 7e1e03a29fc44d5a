import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { CreditCardActivationFooter } from './CreditCardActivationFooter';

/** Tells that the credit card is active, and that its data will follow within a day. */
export const CreditCardActivationDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <CreditCardActivationFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
