import { useState } from 'react';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { inTime } from '@/utils/inTime';
import { useAnswer } from '@/utils/useAnswer';

export type SeriesChanges = Partial<
  Pick<ScheduledTransferRecord, 'amount' | 'ejecutionDate' | 'programmableType' | 'programmableEstate'>
>;

/**
 * Returns a scheduled transfer with the customer's unsaved changes. Loads it again, so that saving doesn't undo what was
 * changed on another device. If that fails, the changes apply to `known`.
 */
export function useSeriesChanges(known: ScheduledTransferRecord) {
  const { groupProgramed } = known;
  const { answer, loading } = useAnswer({
    about: groupProgramed,
    lasts: true,
    ask: () => inTime(ScheduledTransferService.getTransfers),
  });
  const saved = answer?.find((each) => each.groupProgramed === groupProgramed) ?? known;
  const [changes, setChanges] = useState<SeriesChanges>({});
  const series = { ...saved, ...changes };

  function change(wanted: SeriesChanges) {
    if (JSON.stringify({ ...series, ...wanted }) !== JSON.stringify(series))
      setChanges({ ...changes, ...wanted });
  }
  return {
    saved,
    series,
    /** Stays true even if the customer changes everything back. */
    isChanged: Object.keys(changes).length > 0,
    change,
    isLoading: loading,
  };
}
