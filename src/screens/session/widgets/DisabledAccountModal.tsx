import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { getText } from '@/i18n/getText';

import { LoginSheet } from './LoginSheet';

type Props = { visible: boolean; onClose: () => void };

/** The bank has closed the way in, and its people open it again. */
export const DisabledAccountModal = ({ visible, onClose }: Props) => (
  <LoginSheet
    visible={visible}
    onClose={onClose}
    title={getText('login.errors.disabledAccount.title')}
    text={getText('login.errors.disabledAccount.subtitle')}
    testID="DisabledAccountModal"
  >
    <ChatMessenger />
  </LoginSheet>
);
