import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';

import type { TransferScreenProps } from '../TransferStackParams';
import { ScheduledTransferDoneFooter } from './ScheduledTransferDoneFooter';
import { TransferFooter } from './TransferFooter';

/** The page that tells that the bank has accepted a transfer. */
export const TransferDoneScreen = ({ route }: TransferScreenProps<'TransferDoneScreen'>) => (
  <AnimatedDoneScreen>
    <AnimatedDoneScreen.Header />
    <AnimatedDoneScreen.Body />
    <AnimatedDoneScreen.Footer>
      {route.params.scheduledTransfer ? <ScheduledTransferDoneFooter /> : <TransferFooter />}
    </AnimatedDoneScreen.Footer>
  </AnimatedDoneScreen>
);
