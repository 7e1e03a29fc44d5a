import { useState } from 'react';

import type { EUnitTimeHistoricalGeneral } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import SessionStore from '@/store/SessionStore';
import { useAnswer } from '@/utils/useAnswer';

const missing = () => Promise.reject(new Error('The fund is not known'));

/** Loads the history of a holding, by day or by month, and the interest that it has earned so far. */
export function useFundHistorical(fund: FciFund | undefined) {
  const [unit, setUnit] = useState<EUnitTimeHistoricalGeneral>('DAY');
  const { id, species } = fund ?? {};
  // A late answer for the other unit is dropped, so that a chart of months never shows days.
  const history = useAnswer({
    about: `${id} ${unit}`,
    ask: () =>
      id === undefined
        ? missing()
        : FciService.getHistoricalGeneral({
            documentNumber: SessionStore.user.taxInfo.docId,
            fundId: id,
            unitTime: unit,
            limit: 5,
          }),
  });
  const interest = useAnswer({
    about: `${species}`,
    ask: () => (species === undefined ? missing() : FciService.getAccumulatedInterests(species)),
  });
  return {
    loading: history.loading,
    loadingInterest: interest.loading,
    interest: interest.answer,
    chart: { response: history.answer, unit, onFrecuencyChange: setUnit },
  };
}
