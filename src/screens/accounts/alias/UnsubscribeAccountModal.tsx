import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModal, ListItem2, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { chat } from '@/platform/chat';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { Logger } from '@/utils/Logger';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onClose?: () => void };

const openChat = () => void chat.open().catch((error: unknown) => Logger.log('chat.open', error));

/** Accounts are closed by people, in the chat. */
export function UnsubscribeAccountModal({ visible = false, onClose = noop }: Props) {
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="UnsubscribeAccountModal">
      <View style={styles.content}>
        <TextView
          bold
          align="center"
          accessibilityRole="header"
          color={Colors.mineShaft}
          text={getText('account.unsuscribeQuestion')}
        />
        <BodyText align="center" text={getText('account.unsuscribeInfo')} style={styles.info} />
        <ListItem2
          didiRight
          title={getText('account.chat')}
          left={<AppPicture name="chat_v_2" size={24} />}
          onPress={openChat}
          style={[GlobalStyles.card, styles.chat]}
          testID="UnsubscribeAccountModal.chat"
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  info: { marginTop: 8, marginBottom: 24 },
  chat: { minHeight: 58 },
});
