import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView, Title, Touchable, Zivu } from '@/components';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { spokenAs } from '@/components/texts/spokenAs';
import { getText } from '@/i18n/getText';
import DeepLinks from '@/navigation/links/DeepLinks';
import NotificationInbox from '@/services/NotificationInbox';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { ask } from '@/utils/ask';

import type { Notification } from './Notification';

type Props = { notification: Notification; deleteNotification: (id: string) => void };

/**
 * A message of the inbox. A press or a swipe to the right marks it as read. A swipe to the left shows the button to
 * delete it.
 */
export function NotificationItem({ notification, deleteNotification }: Props) {
  const navigation = useNavigation();
  const { id, title, text, link } = notification;
  const [isRead, setRead] = useState(notification.isRead);
  const color = isRead ? Colors.warmGray : Colors.black;

  async function open() {
    markRead();
    const place = link && (await DeepLinks.resolveDeepLink(link));
    if (place) DeepLinks.navigateWithDeepLink(place, navigation);
  }

  function markRead() {
    setRead(true);
    NotificationInbox.markNotificationAsRead(id);
  }

  async function remove(isUncovered: boolean, uncover: () => void) {
    const yes = getText('notificationsList.deleteNotification');
    const isSure =
      isUncovered || (await ask({ title: getText('notificationsList.deleteQuestion'), text: title, yes }));
    if (isSure) deleteNotification(id);
    else uncover();
  }

  return (
    <SwipeRow
      renderAction={({ isUncovered, open: uncover }) => (
        <Touchable
          accessibilityLabel={getText('notificationsList.spoken.delete', { title })}
          onPress={() => void remove(isUncovered(), uncover)}
          style={styles.delete}
          testID={`${id}_trashButton`}
        >
          <Zivu name="trash" size={36} color={Colors.black} />
          <TextView size={FontSizes.eleven} text={getText('notificationsList.deleteNotification')} />
        </Touchable>
      )}
      onPress={() => void open()}
      onSwipeRight={markRead}
      style={[GlobalStyles.card, styles.card]}
    >
      <View style={styles.title}>
        {isRead ? null : (
          <View
            {...spokenAs(getText('notificationsList.spoken.unread'))}
            style={styles.dot}
            testID="unreadNotificationDot"
          />
        )}
        <Title color={color} style={styles.words} text={title} testID={`${id}_notificationCard`} />
      </View>
      <SecondLine color={color} text={text} />
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.newGreen },
  delete: { alignItems: 'center', justifyContent: 'center', minWidth: 60, paddingLeft: 8 },
});
