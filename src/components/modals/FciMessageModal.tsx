import type { ReactNode } from 'react';

import { MyButton } from '@/components/buttons/MyButton';
import { Notice } from '@/components/layout/Notice';
import { Colors } from '@/theme/Colors';

import { BottomSheetModal } from './BottomSheetModal';

export type FciMessageModalProps = {
  visible: boolean;
  drawing?: ReactNode;
  title: string | undefined;
  subtitle: string | undefined;
  firstButtonText?: string;
  /** Without it there is no first button. */
  firstButtonAction?: (() => void) | undefined;
  secondButtonText?: string;
  secondButtonAction?: (() => void) | undefined;
};

/** A sheet that says why funds can't be used now. Only its buttons close it, so it needs at least one. */
export const FciMessageModal = ({
  visible,
  drawing,
  title,
  subtitle,
  firstButtonText = '',
  firstButtonAction,
  secondButtonText = '',
  secondButtonAction,
}: FciMessageModalProps) => (
  <BottomSheetModal show={visible}>
    <Notice drawing={drawing} title={title} text={subtitle}>
      {firstButtonAction ? (
        <MyButton
          label={firstButtonText}
          onPressButton={firstButtonAction}
          testID="FciMessageModal.firstButton"
        />
      ) : null}
      {secondButtonAction ? (
        <MyButton
          label={secondButtonText}
          backgroundColor={Colors.veryLightGrey}
          fontColor={Colors.greenGoal2}
          onPressButton={secondButtonAction}
          testID="FciMessageModal.secondButton"
        />
      ) : null}
    </Notice>
  </BottomSheetModal>
);
