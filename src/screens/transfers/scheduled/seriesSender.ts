import { carefulSender } from '@/services/carefulSender';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type {
  ScheduledTransferRecord,
  ScheduledTransferRequest,
} from '@/services/ScheduledTransferService.types';
import { isCBU } from '@/utils/isCBU';

/** Returns a function that schedules a transfer, and looks for it in the bank's list if the answer gets lost. */
export const seriesSender = () =>
  carefulSender<ScheduledTransferRequest, ScheduledTransferRecord>({
    kind: 'series',
    send: ScheduledTransferService.create,
    list: ScheduledTransferService.getTransfers,
    idOf: ({ groupProgramed }) => String(groupProgramed),
    // The bank may list the destination's alias instead, which the app may not know.
    isSame: ({ destinationCBU, ...series }, { amount, beneficiary, ejecutionDate, programmableType }) =>
      series.amount === amount &&
      series.ejecutionDate === ejecutionDate &&
      series.programmableType === programmableType &&
      (destinationCBU === beneficiary.cbu || (isCBU(destinationCBU) ? false : undefined)),
  });
