import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { ModalBase } from './ModalBase';
import { ModalCard } from './ModalCard';

type Props = {
  visible?: boolean | undefined;
  /** Called by the cancel button and the system's back. With `null` there is no such button, and back does nothing. */
  handleCancel?: (() => void) | null | undefined;
  closeLabel?: string | undefined;
  /** `false` fills the cancel button with green. */
  myInverted?: boolean | undefined;
  fontColor?: string | undefined;
  customStyle?: StyleProp<ViewStyle>;
  confirmButtonLabel?: string | undefined;
  confirmButtonAction?: (() => void) | undefined;
  scrollable?: boolean | undefined;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children?: ReactNode;
};

/**
 * A card in the middle of the screen with its buttons below. A tap beside it doesn't close it. New code takes
 * `NewCenterModal` with a `Notice`.
 */
export function MyModal({
  visible = false,
  handleCancel = noop,
  closeLabel = getText('cancel'),
  myInverted = true,
  fontColor,
  customStyle,
  confirmButtonLabel,
  confirmButtonAction = noop,
  scrollable = true,
  styles,
  testID = 'MyModal',
  children,
}: Props) {
  return (
    <ModalBase
      visible={visible}
      onClose={handleCancel ?? undefined}
      veilCloses={false}
      veilColor="rgba(0, 0, 0, 0.3)"
      testID={testID}
    >
      <ModalCard scrollable={scrollable} style={styles}>
        {children}
        {handleCancel ? (
          <MyButton
            label={closeLabel}
            inverted={myInverted}
            fontColor={fontColor}
            styles={customStyle}
            onPressButton={handleCancel}
          />
        ) : null}
        {confirmButtonLabel ? (
          <MyButton
            label={confirmButtonLabel}
            onPressButton={confirmButtonAction}
            testID="MyModal.confirmButton"
          />
        ) : null}
      </ModalCard>
    </ModalBase>
  );
}
