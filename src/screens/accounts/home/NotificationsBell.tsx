import { useNavigation } from '@react-navigation/native';

import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import NotificationInbox from '@/services/NotificationInbox';
import { pendingCardOffer } from '@/store/pendingCardOffer';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import { NewsDot } from './NewsDot';

const askUnread = () =>
  new Promise<number>((resolve, reject) =>
    NotificationInbox.getNotificationsUnreadCount((error, count) => (error ? reject(error) : resolve(count))),
  );

/** Opens the inbox. Has a dot while a message is unread or a credit card is offered. */
export function NotificationsBell() {
  const navigation = useNavigation();
  const offer = useStore(pendingCardOffer);
  const { answer: unread = 0 } = useAnswer({ everyVisit: true, lasts: true, ask: askUnread });

  const hasNews = unread > 0 || offer !== undefined;
  return (
    <Touchable
      accessibilityLabel={getText(
        hasNews ? 'account.spoken.unreadNotifications' : 'account.spoken.notifications',
      )}
      hitSlop={8}
      onPress={() => navigation.navigate('MoreInformationStack', { screen: 'NotificationsScreen' })}
      testID="notificationsBell"
    >
      <Zivu name="notificationsBell" size={28} stroke={Colors.white} />
      {hasNews ? <NewsDot style={{ top: 6, left: 22 }} testID="unreadNotificationDot" /> : null}
    </Touchable>
  );
}
