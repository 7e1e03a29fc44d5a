import { useEffect, useState } from 'react';

import { BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import NotificationInbox from '@/services/NotificationInbox';
import { pendingCardOffer } from '@/store/pendingCardOffer';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { CardOfferNotification } from './CardOfferNotification';
import { EmptyNotificationsView } from './EmptyNotificationsView';
import type { Notification } from './Notification';
import { NotificationsList } from './NotificationsList';
import { readNotifications } from './readNotifications';

const askMessages = () =>
  new Promise<Notification[]>((resolve, reject) =>
    NotificationInbox.getAllNotifications((error, texts) =>
      error ? reject(error) : resolve(readNotifications(texts)),
    ),
  );

/** The inbox. While the bank offers a credit card that the customer hasn't requested, the offer replaces the messages. */
export function NotificationsScreen() {
  const offer = useStore(pendingCardOffer);
  const { answer, loading, askAgain } = useAnswer({ ask: askMessages });
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const messages = answer?.filter(({ id }) => !deleted.includes(id));
  useEffect(() => Analytics.track(Events.NOTIFICATIONS.OPEN_NOTIFICATIONS_IN_APP), []);

  function remove(id: string) {
    NotificationInbox.deleteNotification(id);
    setDeleted([...deleted, id]);
  }

  return (
    <ContainerParent loading={!offer && !messages && loading} testID="NotificationsScreen">
      <BorderRadiusCard>
        {offer ? <CardOfferNotification offer={offer} /> : null}
        {!offer && messages?.length ? (
          <NotificationsList list={messages} deleteNotification={remove} />
        ) : null}
        {!offer && messages?.length === 0 ? <EmptyNotificationsView /> : null}
        {offer || messages || loading ? null : <RetryLink onPress={askAgain} />}
      </BorderRadiusCard>
    </ContainerParent>
  );
}
