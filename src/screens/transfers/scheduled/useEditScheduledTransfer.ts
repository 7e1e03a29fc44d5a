import { useState } from 'react';

import { getText, type TextKey } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type {
  ScheduledTransferEdit,
  ScheduledTransferRecord,
} from '@/services/ScheduledTransferService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useLoading } from '@/utils/useLoading';

import { checkDay } from './checkDay';

type Order = {
  send: () => Promise<unknown>;
  /** Whether the bank's list shows the change. */
  isDone: (all: readonly ScheduledTransferRecord[]) => boolean;
  failure: TextKey;
  /** The new day, if the customer has changed it. If it is refused because midnight has passed, the error says so. */
  newDay?: string | undefined;
};

const makeOrder = (onDone: () => void) =>
  changeOnce({
    send: (order: Order) => order.send(),
    isDone: async ({ isDone }) => isDone(await ScheduledTransferService.getTransfers()),
    onRefused(_, { failure, newDay }) {
      if (!newDay || checkDay(newDay)) showErrorSheet({ title: getText(failure) });
    },
    onAccepted: onDone,
    place: getText('transfers.title'),
  });

/** Returns functions that change or cancel a scheduled transfer, and show an error when that fails. */
export function useEditScheduledTransfer(onDone: () => void) {
  const { loading, waitFor } = useLoading();
  const [order] = useState(() => makeOrder(onDone));
  return {
    loading,
    editTransfer(change: ScheduledTransferEdit, newDay?: string) {
      const { tokenValidate: _, groupProgrammed, ...wanted } = change;
      void waitFor(
        order({
          send: () => ScheduledTransferService.editTransfer(change),
          isDone: (all) =>
            all.some((series) =>
              Object.entries({ ...wanted, groupProgramed: groupProgrammed }).every(
                ([field, value]) => series[field as keyof ScheduledTransferRecord] === value,
              ),
            ),
          failure: 'transfers.scheduleTransfer.modifyError',
          newDay,
        }),
      );
    },
    deleteTransfer: (group: string) =>
      void waitFor(
        order({
          send: () => ScheduledTransferService.deleteTransfer(group),
          isDone: (all) => !all.some(({ groupProgramed }) => groupProgramed === group),
          failure: 'transfers.scheduleTransfer.cancelError',
        }),
      ),
  };
}
