import { StyleSheet, View } from 'react-native';

import { FocusAwareStatusBar } from '@/components';
import { RootHeader } from '@/navigation/HeaderKit';
import { Colors } from '@/theme/Colors';

import { LoginScreen } from './LoginScreen';

/** Where the app starts, and where every session ends. */
export function RootStack() {
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar />
      <RootHeader />
      <LoginScreen />
    </View>
  );
}

/** Shows in the header's round corners. */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
