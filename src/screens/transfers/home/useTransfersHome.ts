import { useEffect, useEffectEvent, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { useAnswer } from '@/utils/useAnswer';
import { useIsSeen } from '@/utils/useIsSeen';
import { timeout } from '@/utils/wait';

import { markInfoShown } from './markInfoShown';

async function areOffered(): Promise<boolean> {
  const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.TRANSFERS);
  if (flowStatusType !== 'DISABLED') return true;
  await timeout(500); // the page that says so arrives first
  return false;
}

/** What the transfers open with: whether the bank offers them, and on a new phone a word about them. */
export function useTransfersHome() {
  const isSeen = useIsSeen();
  const { answer: isOn } = useAnswer({ about: 'flow', ask: areOffered });
  const [info, setInfo] = useState(false);

  const showInfoOnce = useEffectEvent(async () => {
    if (!(await markInfoShown())) return;
    await timeout(500);
    setInfo(true);
  });
  useEffect(() => {
    if (isOn) void showInfoOnce();
  }, [isOn]);

  return { isOn: isOn === true, disabled: isOn === false && isSeen, info, closeInfo: () => setInfo(false) };
}
