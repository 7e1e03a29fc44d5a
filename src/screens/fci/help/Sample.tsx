import { type ReactNode, use } from 'react';

import { PagerPage } from '@/components/lists/PagerPage';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';

/** A piece of the funds' pages, shown as an example in the tutorial. Nothing in it can be pressed. */
export function Sample({ children }: { children: ReactNode }) {
  const preferences = use(UserPreferencesContext);
  return (
    // The amounts are made up, so they are never hidden.
    <UserPreferencesContext value={{ ...preferences, isVisible: true }}>
      <PagerPage current={false} pointerEvents="none">
        {children}
      </PagerPage>
    </UserPreferencesContext>
  );
}
