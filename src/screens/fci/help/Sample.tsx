import type { ReactNode } from 'react';

import { PagerPage } from '@/components/lists/PagerPage';

/** What the funds' pages look like, for who hasn't been there. Nothing in it can be pressed. */
export const Sample = ({ children }: { children: ReactNode }) => (
  <PagerPage current={false} pointerEvents="none">
    {children}
  </PagerPage>
);
