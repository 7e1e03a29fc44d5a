import { carefulSender } from '@/services/carefulSender';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type {
  ScheduledTransferRecord,
  ScheduledTransferRequest,
} from '@/services/ScheduledTransferService.types';

/** Returns a function that schedules a transfer, and looks for it in the bank's list if the answer gets lost. */
export const seriesSender = () =>
  carefulSender<ScheduledTransferRequest, ScheduledTransferRecord>({
    kind: 'series',
    send: ScheduledTransferService.create,
    list: ScheduledTransferService.getTransfers,
    idOf: ({ groupProgramed }) => String(groupProgramed),
    isSame: (series, { amount, beneficiary, ejecutionDate, programmableType }) =>
      series.amount === amount &&
      series.destinationCBU === beneficiary.cbu &&
      series.ejecutionDate === ejecutionDate &&
      series.programmableType === programmableType,
  });
