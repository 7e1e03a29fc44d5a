import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { FixedTermDoneFooter } from './FixedTermDoneFooter';

/** The old success screen of a new deposit. New code uses `NewDoneScreen`. */
export const FixedTermDoneScreen = ({ route }: FixedTermsScreenProps<'FixedTermDoneScreen'>) => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <FixedTermDoneFooter {...route.params} />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
