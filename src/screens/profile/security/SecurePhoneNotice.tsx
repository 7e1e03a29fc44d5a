import { AppPicture, MyModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; isSecure: boolean; onClose: () => void; onConfirm: () => void };

/** Explains what a secure phone is, with a button that makes this phone secure or reverts that. */
export const SecurePhoneNotice = ({ visible, isSecure, onClose, onConfirm }: Props) => (
  <MyModal
    visible={visible}
    handleCancel={onClose}
    confirmButtonLabel={getText(
      isSecure ? 'moreInformation.securePhoneScreen.unsecurePhoneTitle' : 'moreInformation.markSecurePhone',
    )}
    confirmButtonAction={onConfirm}
    testID="SecurePhoneNotice"
  >
    <Notice
      drawing={<AppPicture name={isSecure ? 'tecno_ok' : 'tecno'} size={64} />}
      title={getText(
        isSecure ? 'moreInformation.securePhoneScreen.secureTitle' : 'moreInformation.markSecurePhone',
      )}
      text={getText('moreInformation.markSecurePhoneInfo')}
    />
  </MyModal>
);
