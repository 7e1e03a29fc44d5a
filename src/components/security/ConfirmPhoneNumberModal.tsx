import { BottomModal } from '@/components/modals/BottomModal';
import type { UserPhone } from '@/store/appSlice';

import { PhoneQuestion } from './PhoneQuestion';

type Props = { visible: boolean; userPhone: UserPhone | undefined; onClose: () => void };

/** The same question as in `PhoneValidator`, for customers who can't put it off any more: only an answer closes it. */
export const ConfirmPhoneNumberModal = ({ visible, userPhone, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} testID="ConfirmPhoneNumberModal">
    <PhoneQuestion userPhone={userPhone} onAnswer={onClose} />
  </BottomModal>
);
