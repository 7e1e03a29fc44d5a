import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';

import { AtmService } from '@/services/AtmService';
import type { Atm } from '@/services/AtmService.types';
import { showGenericError } from '@/store/showGenericError';

import type { MapRegion } from './MapView.types';
import { searchRadius } from './searchRadius';
import { shouldRefetchRegion } from './shouldRefetchRegion';

/** How long a map must rest before its machines load. */
const REST_MS = 500;
const NOWHERE: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 };

/** Loads the cash machines of the area that a map shows. A late answer never replaces a newer one. */
export function useAtms() {
  const page = use(NavigationContext);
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
          asked.current = NOWHERE; // loads again the next time the map rests
          if (page?.isFocused() ?? true) showGenericError();
        }),
    );
  }

  return {
    /** `undefined` before the first answer. */
    atms,
    loading,
    look(region: MapRegion) {
      clearTimeout(wait.current);
      if (shouldRefetchRegion(region, asked.current)) wait.current = setTimeout(() => ask(region), REST_MS);
    },
  };
}
