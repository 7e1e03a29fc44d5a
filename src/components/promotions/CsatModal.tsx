import { useState } from 'react';

import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';

import { CsatComponent, type CsatProps } from './CsatComponent';

/** The survey in a sheet. Closing it after an answer runs `finalizeAction`, as its button does. */
export function CsatModal(props: CsatProps) {
  const { visible, onClose, finalizeAction } = props;
  const [answered, setAnswered] = useState(false);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setAnswered(false);
  }

  function close() {
    if (answered) finalizeAction?.();
    onClose();
  }

  return (
    <BottomModalMultiple visible={visible} onClose={close} showGreyHeader={false} testID="CsatModal">
      <CsatComponent {...props} onThanks={() => setAnswered(true)} />
    </BottomModalMultiple>
  );
}
