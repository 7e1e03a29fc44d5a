import { useState } from 'react';

import type { EUnitTimeHistoricalGeneral } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

const missing = () => Promise.reject(new Error('The fund is not known'));

async function askHistory(fundId: FciFund['id'] | undefined, unitTime: EUnitTimeHistoricalGeneral) {
  const { docId: documentNumber } = SessionStore.user.taxInfo;
  if (fundId === undefined) return missing();
  const response = await FciService.getHistoricalGeneral({ documentNumber, fundId, unitTime, limit: 5 });
  return { response, unit: unitTime };
}

/** Loads the history of a holding, by day or by month, and the interest that it has earned so far. */
export function useFundHistorical(fund: FciFund | undefined) {
  const [unit, setUnit] = useState<EUnitTimeHistoricalGeneral>('DAY');
  const { id, species } = fund ?? {};
  const history = useAnswer({
    about: id,
    isOptional: true,
    version: unit,
    ask: () => askHistory(id, unit),
    onFailure: noop, // no message: the old history can't pass for the new one, since the chart names its days or months
  });
  const interest = useAnswer({
    about: species,
    isOptional: true,
    ask: () => (species === undefined ? missing() : FciService.getAccumulatedInterests(species)),
  });

  function onFrecuencyChange(next: EUnitTimeHistoricalGeneral) {
    if (next === unit) history.askAgain();
    else setUnit(next);
  }
  return {
    loading: history.loading,
    loadingInterest: interest.loading,
    interest: interest.answer,
    // The old history stays while the new one is loading, and if that fails: with its own unit, so that a chart of
    // months never shows days.
    chart: { response: undefined, unit, ...history.answer, onFrecuencyChange },
  };
}
