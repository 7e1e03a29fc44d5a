import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { CHAT_URL, PHONE_SUPPORT_EMAIL } from '@/constants/config';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const small = { size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;
const link = { semiBold: true, size: FontSizes.fontSubTitle, color: Colors.dodgerBlue } as const;

function openChat() {
  Analytics.track(Events.VALIDATE_PHONE.CLICK_AYUDA_VALIDACION_TELEFONO);
  void openUrl(CHAT_URL);
}

/** The ways to contact the bank's support, for customers who got no code. */
export const SupportOffer = () => (
  <View style={styles.content}>
    <TextView semiBold align="center" {...small} text={getText('OB.stepValidationSms.letsChatTitle')} />
    <View style={styles.line}>
      <TextView {...small} text={getText('OB.stepValidationSms.writeUs')} />
      <TextView
        {...link}
        text={PHONE_SUPPORT_EMAIL}
        onPress={() => void openUrl(`mailto:${PHONE_SUPPORT_EMAIL}`)}
        style={styles.link}
      />
    </View>
    <View style={styles.line}>
      <TextView {...small} text={getText('OB.stepValidationSms.or')} />
      <TextView
        {...link}
        text={getText('OB.stepValidationSms.whatsapp')}
        onPress={openChat}
        style={styles.link}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { paddingVertical: 12, paddingHorizontal: 4 },
});
