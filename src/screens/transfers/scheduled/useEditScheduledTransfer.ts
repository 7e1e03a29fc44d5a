import { useState } from 'react';

import type { TextKey } from '@/i18n/getText';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferEdit } from '@/services/ScheduledTransferService.types';
import { AppActions } from '@/store/appSlice';

/** One that the bank doesn't know any more has been given up, though the answer may have got lost. */
const giveUp = (group: string) =>
  ScheduledTransferService.deleteTransfer(group).catch((error) => {
    if (ServiceError.from(error).status !== 404) throw error;
  });

/** Changes a scheduled transfer or gives it up, and says so when the bank doesn't. */
export function useEditScheduledTransfer(onDone: () => void) {
  const [loading, setLoading] = useState(false);

  async function carryOut(work: Promise<unknown>, failure: TextKey) {
    setLoading(true);
    const isDone = await work.then(
      () => true,
      () => false,
    );
    setLoading(false);
    if (isDone) onDone();
    else AppActions.showError({ errorModal: { show: true, title: getText(failure) } });
  }

  return {
    loading,
    editTransfer: (change: ScheduledTransferEdit) =>
      void carryOut(ScheduledTransferService.editTransfer(change), 'transfers.scheduleTransfer.modifyError'),
    deleteTransfer: (group: string) => void carryOut(giveUp(group), 'transfers.scheduleTransfer.cancelError'),
  };
}
