import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { AppActions } from '@/store/appSlice';

/** Lets the whole app know how many transfers are scheduled. When the bank doesn't tell, nobody is held up. */
export async function countScheduledTransfers(): Promise<void> {
  const series = await ScheduledTransferService.getTransfers().catch(() => []);
  AppActions.setScheduledTransferCount({ scheduledTransferCount: series.length });
}
