import { getStateFromPath, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { setStepBack } from '@/platform/back';
import { pageFocus } from '@/platform/pageFocus.web';
import { endOpenSession } from '@/services/session/endOpenSession';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import { navigationRef } from '@/utils/navigationRef';

import { AppNavigator } from './AppNavigator';
import { AppLinkingConfig } from './linking';
import { followMouse } from './mouse.web';

/** The URL's path only names a screen if a link opened the page. Otherwise the app starts at the root. */
const { pathname } = window.location;
const initialState = pathname === '/' ? undefined : getStateFromPath(pathname, AppLinkingConfig.config);

const LAST_USED = 'lastUsedPage';
const thisPage = String(performance.timeOrigin);

/**
 * Notes that this page was opened or restored last, of all tabs. Returns whether it was so before. `sessionStorage` would
 * keep the tabs apart, but Firefox shows a restored page its old content.
 */
function takeTurn(): boolean {
  try {
    const wasLast = localStorage.getItem(LAST_USED) === thisPage;
    localStorage.setItem(LAST_USED, thisPage);
    return wasLast;
  } catch {
    return false; // this browser stores nothing
  }
}

/**
 * Browsers can restore a page with its session when the visitor goes back to it. Another customer may have used the app
 * in a later page of the same tab, so that session then ends.
 */
function onRestore({ persisted }: PageTransitionEvent): void {
  if (persisted && !takeTurn()) endOpenSession();
}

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
    takeTurn();
    window.addEventListener('pageshow', onRestore);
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
