import { AppPicture, BottomModal, MyButton, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void };

/** Says that the bank has received the request to close the account. Its staff then handle it. */
export const DeleteAccountSuccessModal = ({ visible, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="DeleteAccountSuccessModal">
    <Notice
      // Blue, because the picture's own red would look like a failure.
      drawing={<AppPicture name="menu_didi" size={56} tintColor={Colors.dodgerBlue} />}
      title={getText('modalDeleteAccount.onSuccess.title')}
      text={getText('modalDeleteAccount.onSuccess.subtitle')}
    >
      <MyButton label={getText('ok')} onPressButton={onClose} />
    </Notice>
  </BottomModal>
);
