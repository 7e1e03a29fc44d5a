import { type PropsWithChildren, useEffect, useRef, useState } from 'react';

import type { FlowType } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { currentPage } from '@/utils/currentPage';

import { FlowDisabledModal } from './FlowDisabledModal';

const plainNotice = (body: string) => ({ title: getText('flowStatus.disabled'), body });

/** Lets screens check whether a feature is on, and shows a notice when it is off. New code takes `isOffered`. */
export function FlowStatusContextProvider({ children }: PropsWithChildren) {
  const [flowStatusLoading, setFlowStatusLoading] = useState(false);
  const [notice, setNotice] = useState<FlowNotice>();
  const [next, setNext] = useState<{ act?: (() => void) | undefined }>({});
  const latest = useRef<object>(undefined);

  // The action may leave the screen or open a sheet, so it waits until the loader is gone.
  useEffect(() => void next.act?.(), [next]);

  async function checkFlowStatusAndExecute(
    flowType: FlowType,
    whenEnabled?: () => void,
    whenDisabled?: () => void,
  ) {
    const own = {};
    latest.current = own;
    const asked = currentPage();
    setFlowStatusLoading(true);
    const closed = await whyClosed(flowType, plainNotice);
    if (latest.current !== own) return; // of two overlapping checks, as after a double tap, only the last counts
    setFlowStatusLoading(false);
    if (currentPage() !== asked) return; // the customer has left the page: nothing may lead them away now
    setNext({ act: closed ? whenDisabled : whenEnabled });
    setNotice(closed);
  }

  const hide = () => setNotice(undefined);
  return (
    <FlowStatusContext value={{ checkFlowStatusAndExecute, flowStatusLoading }}>
      {children}
      <FlowDisabledModal
        visible={notice !== undefined}
        title={notice?.title ?? ''}
        subtitle={notice?.body ?? ''}
        onCancel={hide}
        onPress={hide}
      />
    </FlowStatusContext>
  );
}
