import { useState } from 'react';

import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';

export type SeriesChanges = Partial<
  Pick<ScheduledTransferRecord, 'amount' | 'ejecutionDate' | 'programmableType' | 'programmableEstate'>
>;

/** A scheduled transfer with the changes that the customer has yet to save. */
export function useSeriesChanges(saved: ScheduledTransferRecord) {
  const [series, setSeries] = useState(saved);
  const [isChanged, setChanged] = useState(false);

  function change(changes: SeriesChanges) {
    const next = { ...series, ...changes };
    setSeries(next);
    // Once something was changed there is something to save, even if it is changed back.
    if (JSON.stringify(next) !== JSON.stringify(series)) setChanged(true);
  }
  return { series, isChanged, change };
}
