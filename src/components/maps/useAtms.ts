import { useEffect, useRef, useState } from 'react';

import { AtmService } from '@/services/AtmService';
import type { Atm } from '@/services/AtmService.types';
import { showGenericError } from '@/store/showGenericError';

import type { MapRegion } from './MapView.types';
import { searchRadius } from './searchRadius';
import { shouldRefetchRegion } from './shouldRefetchRegion';

/** A map that has rested for so long is worth a question. */
const REST_MS = 500;
const NOWHERE: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 };

/** The cash machines of what a map shows. An answer to an earlier question never replaces that of a later one. */
export function useAtms() {
  const [atms, setAtms] = useState<Atm[]>();
  const [loading, setLoading] = useState(false);
  const asked = useRef(NOWHERE);
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(wait.current);
      asked.current = NOWHERE;
    },
    [],
  );

  function ask(region: MapRegion) {
    asked.current = region;
    setLoading(true);
    const end = (change: () => void) => {
      if (asked.current !== region) return;
      setLoading(false);
      change();
    };
    AtmService.getAtms(region.latitude, region.longitude, searchRadius(region)).then(
      (found) => end(() => setAtms(found)),
      () =>
        end(() => {
          asked.current = NOWHERE; // the next rest asks again
          showGenericError();
        }),
    );
  }

  return {
    /** Nothing before the first answer. */
    atms,
    loading,
    look(region: MapRegion) {
      clearTimeout(wait.current);
      if (shouldRefetchRegion(region, asked.current)) wait.current = setTimeout(() => ask(region), REST_MS);
    },
  };
}
