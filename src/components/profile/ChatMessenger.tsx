import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Title } from '@/components/texts/Title';
import { CHAT_URL } from '@/constants/config';
import type { AnalyticsEvent } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';

/** A link to the chat with the bank's staff. */
export function ChatMessenger({ eventToTrack }: { eventToTrack?: AnalyticsEvent }) {
  function open() {
    if (eventToTrack) Analytics.track(eventToTrack);
    void openUrl(CHAT_URL);
  }
  return (
    <Touchable accessibilityRole="link" onPress={open} style={styles.pill} testID="ChatMessenger">
      <Title text={getText('chatWithUs')} style={styles.text} />
      <AppPicture name="whatsapp" size={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  text: { flexShrink: 1 },
});
