import { getStateFromPath, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { setStepBack } from '@/platform/back';
import { pageFocus } from '@/platform/pageFocus.web';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import { navigationRef } from '@/utils/navigationRef';

import { AppNavigator } from './AppNavigator';
import { AppLinkingConfig } from './linking';
import { followMouse } from './mouse.web';

/** The URL's path only names a screen if a link opened the page. Otherwise the app starts at the root. */
const { pathname } = window.location;
const initialState = pathname === '/' ? undefined : getStateFromPath(pathname, AppLinkingConfig.config);

function stepBack(): boolean {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * The navigation in a browser. Doesn't use the library's own linking, which would write route parameters into the
 * address bar and restore screens of ended sessions. The browser's Back works like a phone's.
 */
export function RootNavigation() {
  useEffect(() => {
    window.history.replaceState(window.history.state, '', '/'); // the link may contain a token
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
