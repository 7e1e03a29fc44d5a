import { StyleSheet, View } from 'react-native';

import { Greeting } from './Greeting';
import { NotificationsBell } from './NotificationsBell';
import { UserAvatar } from './UserAvatar';

/** The home's top row: the customer's avatar, a greeting and the notifications. */
export function HomeUserHeader() {
  return (
    <View style={styles.row}>
      <UserAvatar />
      <Greeting />
      <NotificationsBell />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 9, minHeight: 44, paddingHorizontal: 16 },
});
