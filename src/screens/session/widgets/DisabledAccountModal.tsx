import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { getText } from '@/i18n/getText';

import { LoginSheet } from './LoginSheet';

type Props = { visible: boolean; onClose: () => void };

/** Says that the bank has blocked the customer, and leads to the chat, where its staff can help. */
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
