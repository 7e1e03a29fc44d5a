import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, Heading, MyButton, TextView } from '@/components';
import { CHAT_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const small = { size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** Leads customers with a new phone number to the chat: only the bank's staff can change it. */
export const NotMyPhoneScreen = () => (
  <ContainerParent testID="NotMyPhoneScreen">
    <ScrollView contentContainerStyle={styles.content}>
      <Heading text={getText('forgotPassword.notYourNumber')} />
      <TextView {...small} text={getText('forgotPassword.whatsapp')} />
      <View style={styles.hours}>
        <TextView semiBold {...small} text={getText('forgotPassword.openTitle')} />
        <TextView {...small} text={getText('forgotPassword.openSubtitle')} />
      </View>
    </ScrollView>
    <View style={styles.footer}>
      <MyButton label={getText('forgotPassword.contactUs')} onPressButton={() => void openUrl(CHAT_URL)} />
    </View>
  </ContainerParent>
);

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingTop: 24 },
  hours: { gap: 4, marginTop: 16 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
