import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';

export const EmptyNotificationsView = () => (
  <BodyText align="center" style={styles.text} text={getText('notificationsList.emptyNotifications')} />
);

const styles = StyleSheet.create({ text: { padding: 32 } });
