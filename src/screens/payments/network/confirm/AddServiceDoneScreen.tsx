import { MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import { showPaymentsHome } from './showPaymentsHome';

/** The page that tells that a service was saved, without a payment. */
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
