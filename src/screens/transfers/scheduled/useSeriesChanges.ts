import { useState } from 'react';

import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';

export type SeriesChanges = Partial<
  Pick<ScheduledTransferRecord, 'amount' | 'ejecutionDate' | 'programmableType' | 'programmableEstate'>
>;

/** Returns a scheduled transfer with the customer's unsaved changes. */
export function useSeriesChanges(saved: ScheduledTransferRecord) {
  const [series, setSeries] = useState(saved);
  const [isChanged, setChanged] = useState(false);

  function change(changes: SeriesChanges) {
    const next = { ...series, ...changes };
    setSeries(next);
    // `isChanged` stays true even if the customer changes everything back.
    if (JSON.stringify(next) !== JSON.stringify(series)) setChanged(true);
  }
  return { series, isChanged, change };
}
