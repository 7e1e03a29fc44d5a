import { NavigationContainer } from '@react-navigation/native';
import { hide } from 'expo-splash-screen';

import { SessionTimeout } from '@/services/session/SessionTimeout';
import { navigationRef } from '@/utils/navigationRef';

import { AppNavigator } from './AppNavigator';
import { AppLinkingConfig } from './linking';

export function RootNavigation() {
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={AppLinkingConfig}
      onReady={hide}
      onStateChange={() => SessionTimeout.resetIfEnabled()}
    >
      <AppNavigator />
    </NavigationContainer>
  );
}
