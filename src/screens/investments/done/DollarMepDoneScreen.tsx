import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { DollarMepDoneFooter } from './DollarMepDoneFooter';

/** Says that dollars are on their way into the account. */
export const DollarMepDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <DollarMepDoneFooter />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
