import { useEffect } from 'react';

import { NOTIFICATION_ID } from '@/constants/storageKeys';
import type { EngagementService } from '@/platform/engagement';
import { createChannel, getToken, requestPermission } from '@/platform/push';
import * as storage from '@/platform/storage';
import NotificationInbox from '@/services/NotificationInbox';
import SessionStore from '@/store/SessionStore';
import { Logger } from '@/utils/Logger';

const CHANNEL = {
  id: 'Lumo',
  name: 'Lumo',
  description: 'Lumo channel description',
  importance: 5,
  badge: true,
};

/** Puts the push token into the session: the current one, or else the last one known. There may be none. */
async function keepToken(): Promise<void> {
  const stored = (await storage.getItem(NOTIFICATION_ID).catch(() => null)) ?? undefined;
  try {
    SessionStore.notificationId = (await getToken()) || stored;
    if (SessionStore.notificationId) await storage.setItem(NOTIFICATION_ID, SessionStore.notificationId);
  } catch {
    SessionStore.notificationId = stored;
  }
}

async function setUp(service: EngagementService): Promise<void> {
  try {
    await requestPermission();
    await keepToken();
  } catch (error) {
    Logger.log('PermissionsNotification', error);
  }
  await createChannel(CHANNEL);
  service.registerForPush(SessionStore.notificationId);
  NotificationInbox.initialize(service);
}

/** Gets the push token and opens the inbox of campaign messages, once per app start. Renders nothing. */
export function PushNotificationsSetup({ service }: { service: EngagementService }) {
  useEffect(() => void setUp(service), [service]);
  return null;
}
