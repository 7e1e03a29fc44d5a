import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import type { UserPhone } from '@/store/appSlice';
import { noop } from '@/utils/noop';

import { PhoneQuestion } from './PhoneQuestion';

type Props = {
  visible?: boolean | undefined;
  /** The number on record. */
  userPhone?: UserPhone | undefined;
  onClose?: (() => void) | undefined;
};

/** Stands before what asks for a validated phone. */
export const PhoneValidator = ({ visible = false, userPhone, onClose = noop }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID="PhoneValidatorModal">
    <PhoneQuestion userPhone={userPhone} onAnswer={onClose} />
  </BottomModalMultiple>
);
