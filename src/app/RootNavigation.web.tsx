import { getStateFromPath, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { setStepBack } from '@/platform/back';
import { pageFocus } from '@/platform/pageFocus.web';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import { navigationRef } from '@/utils/navigationRef';

import { AppNavigator } from './AppNavigator';
import { AppLinkingConfig } from './linking';
import { followMouse } from './mouse.web';

/** The address names a screen only when it is a link; a reload of anything else starts at the root. */
const { pathname } = window.location;
const initialState = pathname === '/' ? undefined : getStateFromPath(pathname, AppLinkingConfig.config);

function stepBack(): boolean {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * Without the library's own linking: that would write route parameters into the address bar and bring back whole
 * past states, sessions that have ended among them. The browser's Back acts as a phone's.
 */
export function RootNavigation() {
  useEffect(() => {
    window.history.replaceState(window.history.state, '', '/'); // a used token doesn't stay in the address
    setStepBack(stepBack);
    pageFocus.follow();
    followMouse();
  }, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      documentTitle={{ formatter: () => 'Lumo' }}
      onStateChange={() => {
        SessionTimeout.resetIfEnabled();
        pageFocus.move();
      }}
    >
      <AppNavigator />
    </NavigationContainer>
  );
}
