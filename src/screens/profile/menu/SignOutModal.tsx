import { ButtonPair, NewCenterModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { signOut } from '@/services/session/signOut';

type Props = { visible: boolean; onClose: () => void };

/** Asks for confirmation, because a logout by mistake costs the customer a new login. */
export const SignOutModal = ({ visible, onClose }: Props) => (
  <NewCenterModal visible={visible} onClose={onClose} testID="SignOutModal">
    <Notice title={getText('moreInformation.closeSession.confirm')}>
      <ButtonPair
        buttons={[
          { label: getText('no'), inverted: true, onPressButton: onClose },
          { label: getText('yes'), onPressButton: signOut },
        ]}
      />
    </Notice>
  </NewCenterModal>
);
