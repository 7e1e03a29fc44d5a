import { AskSheet } from '@/components';
import { getText } from '@/i18n/getText';

import { ScheduledTransferEditAction } from './ScheduledTransferEditAction';

type Props = { action: ScheduledTransferEditAction; onConfirm: () => void; onBack: () => void };

/** A sheet that asks customers to confirm that a scheduled transfer is paused, reactivated or cancelled. */
export const EditActionSheet = ({ action, onConfirm, onBack }: Props) => (
  <AskSheet
    show={action !== ScheduledTransferEditAction.NONE}
    title={getText(`transfers.editScheduleTransfer.title${action}`)}
    text={getText(`transfers.editScheduleTransfer.subtitle${action}`)}
    button={getText(`transfers.editScheduleTransfer.button${action}`) ?? ''}
    onPress={onConfirm}
    onBack={onBack}
    testID="EditActionSheet.confirm"
  />
);
