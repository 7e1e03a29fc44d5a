import { useState } from 'react';

import type { Position } from '@/platform/location';
import { AtmService } from '@/services/AtmService';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

/**
 * Shows the machine that customers press on an `AtmMap` in an `AtmSheet`. Returns the props of both, and the
 * `useLoading` of their page.
 */
export function useAtmSheet(askDetail = AtmService.getAtmDetail) {
  const [userPosition, onLocate] = useState<Position>();
  const [atm, setAtm] = useState<Atm & AtmDetail>();
  const { loading, waitFor } = useLoading();

  async function open(pressed: Atm) {
    try {
      setAtm({ ...(await whileHere(waitFor(askDetail(pressed)))), ...pressed });
    } catch {
      showGenericError();
    }
  }
  return {
    loading,
    waitFor,
    map: { onPressAtm: (pressed: Atm) => void open(pressed), onLocate },
    sheet: { atm, userPosition, onClose: () => setAtm(undefined) },
  };
}
