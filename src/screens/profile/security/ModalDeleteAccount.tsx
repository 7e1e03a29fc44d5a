import { AppPicture, BottomModal, ButtonPair, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onClose: () => void; onGone: () => void; onConfirm: () => void };

/** Makes sure that somebody wants to leave the bank. */
export const ModalDeleteAccount = ({ onConfirm, ...sheet }: Props) => (
  <BottomModal showGreyHeader {...sheet} testID="ModalDeleteAccount">
    <Notice drawing={<AppPicture name="menu_didi" size={56} />} title={getText('modalDeleteAccount.title')}>
      <ButtonPair
        buttons={[
          { label: getText('cancel'), inverted: true, onPressButton: sheet.onClose },
          { label: getText('confirm'), onPressButton: onConfirm },
        ]}
      />
    </Notice>
  </BottomModal>
);
