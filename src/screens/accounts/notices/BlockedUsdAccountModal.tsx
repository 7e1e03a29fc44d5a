import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, ChatMessenger, ModalWithClose, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; title: string; onClose: () => void };

/** Says that the dollar account is blocked, and whom to ask. */
export const BlockedUsdAccountModal = ({ visible, title, onClose }: Props) => (
  <ModalWithClose visible={visible} onPressClose={onClose} testID="BlockedUsdAccountModal">
    <View style={styles.content}>
      <TextView bold align="center" accessibilityRole="header" color={Colors.mineShaft} text={title} />
      <AppPicture name="error" size={64} />
      <BodyText align="center" text={getText('blockedAccountModal.subtitle')} />
      <ChatMessenger />
    </View>
  </ModalWithClose>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 24, paddingVertical: 8 } });
