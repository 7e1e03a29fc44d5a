import { getText } from '@/i18n/getText';
import { showSystemAlert } from '@/platform/alert';
import { onAppState } from '@/platform/appState';
import { crashReports } from '@/platform/crashReports';
import { restartApp } from '@/platform/exitApp';
import { onUncaughtError } from '@/platform/onUncaughtError';
import SessionStore from '@/store/SessionStore';
import { navigationRef } from '@/utils/navigationRef';

import { breakOff } from './breakOff';

const offerRestart = () =>
  showSystemAlert(
    getText('upps'),
    `${getText('crash.forSafety')} ${getText('crash.checkMovements')}`,
    getText('crash.logInAgain'),
    restartApp,
  );

/** Returns the kind of an error and where it was thrown. Its message may contain what the customer typed. */
function placeOf(error: unknown): string {
  const { name = typeof error, stack = '' } = Object(error) as Partial<Error>;
  return [name, ...(stack.match(/^ +at .+/gm) ?? [])].join('\n');
}

/**
 * After an error that nothing has caught, the app may no longer react: React Native drops whatever was about to run.
 * So this ends the session, and asks the customer to restart the app. An immediate restart would cut off the report, and
 * repeat for ever if the app breaks at each start.
 */
export function restartAfterErrors(): void {
  let hasPage = false;
  let isBroken = false;
  navigationRef.addListener('ready', () => {
    hasPage = true;
  });

  function onError(error: unknown) {
    if (isBroken) return;
    isBroken = true;
    try {
      breakOff();
      crashReports.recordError(placeOf(error));
    } catch {
      // Whatever is broken, the answer to an order must not count as seen: it would come behind the alert.
      SessionStore.user.token = '';
    }
    offerRestart();
    // Android shows no alert in the background, and none that works after it has restarted the activity.
    onAppState((state) => state === 'active' && offerRestart());
  }
  onUncaughtError(onError, () => hasPage);
}
