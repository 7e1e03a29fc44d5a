import { useEffect, useState } from 'react';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import NotificationInbox from '@/services/NotificationInbox';
import { useStore } from '@/store/useStore';

import { CardOfferNotification } from './CardOfferNotification';
import { EmptyNotificationsView } from './EmptyNotificationsView';
import type { Notification } from './Notification';
import { NotificationsList } from './NotificationsList';
import { readNotifications } from './readNotifications';

/** The inbox. While a credit card is offered, the offer is all there is to see. */
export function NotificationsScreen() {
  const offer = useStore(({ app }) => app.bannerCreditCardOffer);
  const [messages, setMessages] = useState<Notification[]>();

  useEffect(() => {
    NotificationInbox.getAllNotifications((error, texts) =>
      setMessages(error ? [] : readNotifications(texts)),
    );
    Analytics.track(Events.NOTIFICATIONS.OPEN_NOTIFICATIONS_IN_APP);
  }, []);

  function remove(id: string) {
    NotificationInbox.deleteNotification(id);
    setMessages((known) => known?.filter((message) => message.id !== id));
  }

  const hasOffer = offer?.show === true;
  return (
    <ContainerParent loading={!hasOffer && !messages} testID="NotificationsScreen">
      <BorderRadiusCard>
        {hasOffer ? <CardOfferNotification offer={offer} /> : null}
        {!hasOffer && messages?.length ? (
          <NotificationsList list={messages} deleteNotification={remove} />
        ) : null}
        {!hasOffer && messages?.length === 0 ? <EmptyNotificationsView /> : null}
      </BorderRadiusCard>
    </ContainerParent>
  );
}
