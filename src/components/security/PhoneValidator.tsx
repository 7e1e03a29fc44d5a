import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import type { UserPhone } from '@/store/appSlice';
import { noop } from '@/utils/noop';

import { PhoneQuestion } from './PhoneQuestion';

type Props = {
  visible?: boolean | undefined;
  /** The stored phone number. */
  userPhone?: UserPhone | undefined;
  onClose?: (() => void) | undefined;
};

/** A sheet that asks for the phone's validation, for features that need it. */
export const PhoneValidator = ({ visible = false, userPhone, onClose = noop }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID="PhoneValidatorModal">
    <PhoneQuestion userPhone={userPhone} onAnswer={onClose} />
  </BottomModalMultiple>
);
