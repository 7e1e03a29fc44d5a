import { AppPicture, BottomModal, MyButton, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void };

/** The bank has taken the wish; its people do the rest. */
export const DeleteAccountSuccessModal = ({ visible, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="DeleteAccountSuccessModal">
    <Notice
      // In its own red it would tell of a failure.
      drawing={<AppPicture name="menu_didi" size={56} tintColor={Colors.dodgerBlue} />}
      title={getText('modalDeleteAccount.onSuccess.title')}
      text={getText('modalDeleteAccount.onSuccess.subtitle')}
    >
      <MyButton label={getText('ok')} onPressButton={onClose} />
    </Notice>
  </BottomModal>
);
