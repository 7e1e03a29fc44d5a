import { FlowTypes } from '@/constants/FlowTypes';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** Whether the bank offers payments by code now. If not, its reason takes the screen. */
export function useQRFlowStatus(navigation: AnyNavigation) {
  const { answer: enabled = false, loading } = useAnswer({
    about: '',
    async ask() {
      const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(FlowTypes.QR_PAYMENT);
      if (flowStatusType === 'ENABLED') return true;
      showErrorScreen(navigation, { subtitle: noticeOf(description).body });
      return false;
    },
    onFailure: noop,
  });
  return { enabled, loading };
}
