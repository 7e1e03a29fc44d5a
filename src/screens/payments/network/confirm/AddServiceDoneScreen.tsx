import { MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { showPaymentsHome } from './showPaymentsHome';

/** A service was saved, and nothing paid. */
export const AddServiceDoneScreen = () => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      <MyButton
        label={getText('payments.pmc.finalize')}
        onPressButton={showPaymentsHome}
        testID="TransferFooter.doneButton"
      />
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
