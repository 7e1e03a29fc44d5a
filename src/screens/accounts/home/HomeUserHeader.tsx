import { StyleSheet, View } from 'react-native';

import { isRouteAvailable } from '@/navigation/availableRoutes';

import { Greeting } from './Greeting';
import { NotificationsBell } from './NotificationsBell';
import { UserAvatar } from './UserAvatar';

/** Who is logged in, and whether the bank has news for them. */
export function HomeUserHeader() {
  return (
    <View style={styles.row}>
      <UserAvatar />
      <Greeting />
      {isRouteAvailable('MoreInformationStack') ? <NotificationsBell /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 9, minHeight: 44, paddingHorizontal: 16 },
});
