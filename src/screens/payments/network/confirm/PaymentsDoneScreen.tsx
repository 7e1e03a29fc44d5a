import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { PaymentsDoneFooter } from './PaymentsDoneFooter';

/** The page that tells that a bill was paid. */
export const PaymentsDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <PaymentsDoneFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
