import { hide } from 'expo-splash-screen';
import type { ReactNode } from 'react';

import { Boundary } from '@/components/layout/Boundary';
import { endSession } from '@/services/session/endSession';

import { CrashPage } from './CrashPage';

function onError() {
  hide(); // the splash screen, if it is still there
  endSession();
}

/**
 * Catches what no page catches: errors of the navigation and of the overlays, which unmount the whole app. Ends the
 * session, which the customer can't see any more, and shows a page from which they can start again.
 */
export const RootBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary onError={onError} instead={(retry) => <CrashPage onContinue={retry} />}>
    {children}
  </Boundary>
);
