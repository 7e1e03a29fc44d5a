import { FlatList, StyleSheet } from 'react-native';

import type { Notification } from './Notification';
import { NotificationItem } from './NotificationItem';

type Props = { list: readonly Notification[]; deleteNotification: (id: string) => void };

export const NotificationsList = ({ list, deleteNotification }: Props) => (
  <FlatList
    data={list}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => (
      <NotificationItem notification={item} deleteNotification={deleteNotification} />
    )}
    contentContainerStyle={styles.list}
    testID="notificationList"
  />
);

const styles = StyleSheet.create({ list: { gap: 8, padding: 16, paddingTop: 8 } });
