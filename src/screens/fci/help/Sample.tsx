import type { ReactNode } from 'react';

import { PagerPage } from '@/components/lists/PagerPage';

/** A piece of the funds' pages, shown as an example in the tutorial. Nothing in it can be pressed. */
export const Sample = ({ children }: { children: ReactNode }) => (
  <PagerPage current={false} pointerEvents="none">
    {children}
  </PagerPage>
);
