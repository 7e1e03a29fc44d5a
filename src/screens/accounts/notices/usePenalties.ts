import { useEffect, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { FirstTimePenalties, PenaltiesAttempts } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions, type AppSliceState } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

type Invitation = 'game' | 'kick';

/** Returns 'game' to announce the game, once per phone, or 'kick' when the customer has earned a kick. */
async function findInvitation(penalties: AppSliceState['penalties']): Promise<Invitation | undefined> {
  if (await whyClosed(FlowTypes.ALL_PROMOTIONS)) return undefined;
  const [known, kicks] = await Promise.all([
    storage.getItem(FirstTimePenalties),
    storage.getItem(PenaltiesAttempts),
  ]);
  const attempts = Number(kicks);
  if (Number.isFinite(attempts) && attempts !== penalties.attempts)
    AppActions.setPenalties({ penalties: { ...penalties, attempts } });
  if (penalties.showModal) return 'kick';
  return known === null ? 'game' : undefined;
}

export function usePenalties() {
  const penalties = useStore((state) => state.app.penalties);
  const [invitation, setInvitation] = useState<Invitation>();

  useEffect(() => {
    findInvitation(penalties).then(setInvitation, noop);
  }, [penalties]);

  return {
    invitation,
    close: () => setInvitation(undefined),
    dismiss() {
      setInvitation(undefined);
      void storage.setItem(FirstTimePenalties, 'true').catch(noop);
    },
  };
}
