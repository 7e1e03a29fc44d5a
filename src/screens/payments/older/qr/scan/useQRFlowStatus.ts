import { FlowTypes } from '@/constants/FlowTypes';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { useAnswer } from '@/utils/useAnswer';

/** Whether the bank offers payments by code now. If not, its reason takes the screen. */
export function useQRFlowStatus(navigation: AnyNavigation) {
  const { answer: enabled = false, loading } = useAnswer({
    about: '',
    async ask() {
      const notice = await whyClosed(FlowTypes.QR_PAYMENT);
      if (notice) showErrorScreen(navigation, { subtitle: notice.body });
      return !notice;
    },
  });
  return { enabled, loading };
}
