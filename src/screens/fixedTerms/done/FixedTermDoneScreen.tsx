import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { FixedTermDoneFooter } from './FixedTermDoneFooter';

/** The older end of a deposit. New code takes `NewDoneScreen`. */
export const FixedTermDoneScreen = ({ route }: FixedTermsScreenProps<'FixedTermDoneScreen'>) => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <FixedTermDoneFooter {...route.params} />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
