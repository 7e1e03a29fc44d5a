import { useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { useAnswer } from '@/utils/useAnswer';
import { useIsSeen } from '@/utils/useIsSeen';

import { markInfoShown } from './markInfoShown';

/** Returns whether the bank has transfers switched on, and whether to show its notice about them. */
export function useTransfersHome() {
  const isSeen = useIsSeen();
  const [info, setInfo] = useState(false);
  const { answer: isOn } = useAnswer({
    about: 'flow',
    ask: async () => !(await whyClosed(FlowTypes.TRANSFERS)),
    onFirst: (isOpen) => void showInfoOnce(isOpen),
  });

  async function showInfoOnce(isOpen: boolean) {
    if (isOpen && (await markInfoShown())) setInfo(true);
  }

  return { isOn: isOn === true, disabled: isOn === false && isSeen, info, closeInfo: () => setInfo(false) };
}
