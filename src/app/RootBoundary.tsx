import type { ReactNode } from 'react';

import { Boundary } from '@/components/layout/Boundary';

import { breakOff } from './breakOff';
import { CrashPage } from './CrashPage';

/**
 * Catches what no page catches: errors of the navigation and of the overlays, which unmount the whole app. Ends the
 * session, which the customer can't see any more, and shows a page from which they can start again.
 */
export const RootBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary onError={breakOff} instead={(retry) => <CrashPage onContinue={retry} />}>
    {children}
  </Boundary>
);
