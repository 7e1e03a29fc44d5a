import { type PropsWithChildren, useEffect, useRef, useState } from 'react';

import type { FlowType } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { type FlowNotice, noticeOf } from '@/services/flowStatus/noticeOf';
import { navigationRef } from '@/utils/navigationRef';

import { FlowDisabledModal } from './FlowDisabledModal';

const currentPage = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Lets the screens of a stack ask whether a feature is on, and shows the notice of one that is off. */
export function FlowStatusContextProvider({ children }: PropsWithChildren) {
  const [flowStatusLoading, setFlowStatusLoading] = useState(false);
  const [notice, setNotice] = useState<FlowNotice>({ title: '', body: '' });
  const [visible, setVisible] = useState(false);
  const pending = useRef<(() => void) | undefined>(undefined);

  // The action may leave the screen or open a sheet, so it waits until the loader is gone. Of two checks that
  // overlap, as after a double tap, one runs its action.
  useEffect(() => {
    if (flowStatusLoading) return;
    const action = pending.current;
    pending.current = undefined;
    action?.();
  }, [flowStatusLoading]);

  async function checkFlowStatusAndExecute(
    flowType: FlowType,
    whenEnabled?: () => void,
    whenDisabled?: () => void,
  ) {
    const asked = currentPage();
    setFlowStatusLoading(true);
    const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(flowType);
    // An answer that comes late leads nobody away from where they are now.
    if (currentPage() !== asked) return setFlowStatusLoading(false);
    const enabled = flowStatusType === 'ENABLED';
    pending.current = enabled ? whenEnabled : whenDisabled;
    if (!enabled) setNotice(noticeOf(description));
    setVisible(!enabled);
    setFlowStatusLoading(false);
  }

  const hide = () => setVisible(false);
  return (
    <FlowStatusContext value={{ checkFlowStatusAndExecute, flowStatusLoading }}>
      {children}
      <FlowDisabledModal
        visible={visible}
        title={notice.title}
        subtitle={notice.body}
        onCancel={hide}
        onPress={hide}
      />
    </FlowStatusContext>
  );
}
