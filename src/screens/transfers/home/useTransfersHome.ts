import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { useAnswer } from '@/utils/useAnswer';
import { useIsSeen } from '@/utils/useIsSeen';

/** Returns whether the bank has transfers switched on. `disabled` stays false while another page is in front. */
export function useTransfersHome() {
  const isSeen = useIsSeen();
  const { answer: isOn } = useAnswer({ ask: async () => !(await whyClosed(FlowTypes.TRANSFERS)) });
  return { isOn: isOn === true, disabled: isOn === false && isSeen };
}
