import { useState } from 'react';

import { ContainerParent } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import type { Position } from '@/platform/location';
import { AtmService } from '@/services/AtmService';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

const country = { latitude: -40.3957442, longitude: -65.3209356, zoom: 4 };

/** A map of the ATMs that give cash, where customers also choose a new PIN after a reset. */
export function DebitAtmsScreen() {
  const [userPosition, setUserPosition] = useState<Position>();
  const [atm, setAtm] = useState<Atm & AtmDetail>();
  const { loading, waitFor } = useLoading();
  const [isOpen, setOpen] = useState(false);

  async function open(pressed: Atm) {
    try {
      setAtm({ ...(await whileHere(waitFor(AtmService.getAtmDetail(pressed)))), ...pressed });
      setOpen(true);
    } catch {
      showGenericError();
    }
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="DebitAtmsScreen">
      <AtmMap
        start={country}
        serves={({ allowCashExtractions }) => allowCashExtractions === true}
        onPressAtm={(pressed) => void open(pressed)}
        onLocate={setUserPosition}
      />
      {atm ? (
        <AtmSheet visible={isOpen} atm={atm} userPosition={userPosition} onClose={() => setOpen(false)} />
      ) : null}
    </ContainerParent>
  );
}
