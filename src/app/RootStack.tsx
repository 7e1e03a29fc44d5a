import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FocusAwareStatusBar } from '@/components/layout/FocusAwareStatusBar';
import { createTopTabs } from '@/navigation/createTopTabs';
import { RootHeader } from '@/navigation/RootHeader';
import { LoginScreen } from '@/screens/session/LoginScreen';
import { startAtLogin } from '@/services/session/startAtLogin';
import { Colors } from '@/theme/Colors';

import { openingTab } from './openingTab';

const Tab = createTopTabs();

/** The app's first screen, and the last of every session: a tab to log in, and one to open an account. */
export function RootStack() {
  useFocusEffect(startAtLogin); // ends any session, however the customer came back to this screen
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar />
      <RootHeader />
      <Tab.Navigator tabStyle={styles.tab}>
        <Tab.Screen name="LoginScreen" component={LoginScreen} />
        <Tab.Screen
          name="PreOBStepEnterEmailScreen"
          component={openingTab}
          options={{ tabTestID: 'RootScreen.createAccount' }}
        />
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The background is visible in the header's round corners. */
  page: { flex: 1, backgroundColor: Colors.white },
  tab: {
    paddingTop: 8,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
});
