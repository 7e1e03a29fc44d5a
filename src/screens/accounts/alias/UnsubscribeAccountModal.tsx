import { StyleSheet } from 'react-native';

import { AppPicture, BottomModal, ListItem2, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { chat } from '@/platform/chat';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { Logger } from '@/utils/Logger';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onClose?: () => void };

const openChat = () => void chat.open().catch((error: unknown) => Logger.log('chat.open', error));

/** A sheet that leads to the chat, where the bank's staff closes accounts. */
export function UnsubscribeAccountModal({ visible = false, onClose = noop }: Props) {
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="UnsubscribeAccountModal">
      <Notice title={getText('account.unsuscribeQuestion')} text={getText('account.unsuscribeInfo')}>
        <ListItem2
          didiRight
          title={getText('account.chat')}
          left={<AppPicture name="chat_v_2" size={24} />}
          onPress={openChat}
          style={[GlobalStyles.card, styles.chat]}
          testID="UnsubscribeAccountModal.chat"
        />
      </Notice>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ chat: { minHeight: 58, marginTop: 8 } });
