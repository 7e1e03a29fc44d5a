import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { PenaltiesAttempts } from '@/constants/storageKeys';
import { resetTo } from '@/navigation/resetTo';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { kick } from './kick';

/** Handles the customer's only kick, and opens the screen with its result. */
export function useGoalShot() {
  const navigation = useNavigation();
  const penalties = useStore(({ app }) => app.penalties);
  const [ballClicked, setBallClicked] = useState<number>();
  const hasShot = useRef(false);

  async function handleBallClicked(spot: number): Promise<void> {
    if (hasShot.current) return;
    hasShot.current = true;
    setBallClicked(spot);
    const isGameOn = !(await whyClosed(FlowTypes.AMERICA_CUP));
    const { isGoal, attempts } = kick(penalties.attempts, penalties.winAttempts, isGameOn);
    await storage.setItem(PenaltiesAttempts, String(attempts)).catch(noop);
    AppActions.setPenalties({ penalties: { ...penalties, attempts, showModal: false } });
    const { ACCION_PENAL_GOL, ACCION_PENAL_ERRADO } = Events;
    // The bank credits the prizes by these events, so they contain the customer's document number.
    const param = { DNI: SessionStore.user.dni };
    Analytics.track({ ...(isGoal ? ACCION_PENAL_GOL : ACCION_PENAL_ERRADO), param });
    resetTo(navigation, [{ name: isGoal ? 'SuccessGoalScreen' : 'FailGoalScreen' }]);
  }

  return { ballClicked, handleBallClicked };
}
