import type { ReactNode } from 'react';
import { UserPreferencesContext } from './UserPreferencesContext';
import { useAccountAmountVisibility } from './useAccountAmountVisibility';
import { useFavouriteContacts } from './useFavouriteContacts';

/** Stands once at the root. The favourites come with the screens that show them: before a login there are none. */
export function UserPreferencesContextProvider({ children }: { children: ReactNode }) {
  const visibility = useAccountAmountVisibility();
  const favourites = useFavouriteContacts();
  return <UserPreferencesContext value={{ ...visibility, ...favourites }}>{children}</UserPreferencesContext>;
}
