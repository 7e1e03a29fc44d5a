import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, ChatMessenger, ModalWithClose, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void };

/** A modal that tells that the destination can't receive transfers, with a link to the chat with the bank's staff. */
export const TransferBlockedModal = ({ visible, onClose }: Props) => (
  <ModalWithClose visible={visible} onPressClose={onClose} testID="TransferBlockedModal">
    <View style={styles.content}>
      <TextView
        bold
        align="center"
        color={Colors.mineShaft}
        text={getText('transfers.errors.TRANSFER_BLOQUED_ERROR.title')}
      />
      <AppPicture name="error" size={48} />
      <BodyText align="center" text={getText('transfers.errors.TRANSFER_BLOQUED_ERROR.subtitle')} />
      <ChatMessenger />
    </View>
  </ModalWithClose>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 16, padding: 16 } });
