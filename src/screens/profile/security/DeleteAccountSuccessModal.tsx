import { AppPicture, BottomModal, MyButton, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onClose: () => void };

/** The bank has taken the wish; its people do the rest. */
export const DeleteAccountSuccessModal = ({ visible, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="DeleteAccountSuccessModal">
    <Notice
      drawing={<AppPicture name="menu_didi" size={56} />}
      title={getText('modalDeleteAccount.onSuccess.title')}
      text={getText('modalDeleteAccount.onSuccess.subtitle')}
    >
      <MyButton label={getText('ok')} onPressButton={onClose} />
    </Notice>
  </BottomModal>
);
