import { useEffect, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { FirstTimePenalties, PenaltiesAttempts } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions, type AppSliceState } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

/** 'game' announces the game, once per phone, and 'kick' offers a kick that the customer has earned. */
type Invitation = 'game' | 'kick';

/** Finds the invitation that is due, and how many kicks this phone has counted. */
async function findInvitation({
  attempts,
  showModal,
}: AppSliceState['penalties']): Promise<{ attempts: number; invitation?: Invitation | undefined }> {
  if (await whyClosed(FlowTypes.ALL_PROMOTIONS)) return { attempts };
  const [known, stored] = await Promise.all([
    storage.getItem(FirstTimePenalties),
    storage.getItem(PenaltiesAttempts),
  ]);
  const kicks = Number(stored);
  const counted = { attempts: Number.isFinite(kicks) ? kicks : attempts };
  if (showModal) return { ...counted, invitation: 'kick' };
  return known === null ? { ...counted, invitation: 'game' } : counted;
}

export function usePenalties() {
  const penalties = useStore((state) => state.app.penalties);
  const [invitation, setInvitation] = useState<Invitation>();

  useEffect(() => {
    let isLatest = true;
    findInvitation(penalties).then(({ attempts, invitation: due }) => {
      if (!isLatest) return; // the kick may be over already: the home also looks while it lies below the game
      if (attempts !== penalties.attempts) AppActions.setPenalties({ penalties: { ...penalties, attempts } });
      setInvitation(due);
    }, noop);
    return () => {
      isLatest = false;
    };
  }, [penalties]);

  return {
    // Once the kick is taken, it isn't offered again, although the bank may not have answered yet.
    invitation: invitation === 'kick' && !penalties.showModal ? undefined : invitation,
    close: () => setInvitation(undefined),
    dismiss() {
      setInvitation(undefined);
      void storage.setItem(FirstTimePenalties, 'true').catch(noop);
    },
  };
}
