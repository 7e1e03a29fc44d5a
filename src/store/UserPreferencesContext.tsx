import { createContext, type ReactNode } from 'react';

import { noop } from '@/utils/noop';

import { useAccountAmountVisibility } from './useAccountAmountVisibility';
import { useFavouriteContacts } from './useFavouriteContacts';

type UserPreferences = ReturnType<typeof useAccountAmountVisibility> &
  ReturnType<typeof useFavouriteContacts>;

const nothing = async () => {};

/** What the person using this phone prefers: hidden amounts, favourite contacts. */
export const UserPreferencesContext = createContext<UserPreferences>({
  isVisible: true,
  toggleVisibility: nothing,
  favouriteContacts: [],
  storedFavouriteContacts: [],
  errorFavouriteContacts: false,
  getFavouriteContacts: nothing,
  syncFavouriteContacts: nothing,
  setFavouriteContacts: noop,
  restoreFavouriteContacts: nothing,
});

/** Stands once at the root. The favourites come with the screens that show them: before a login there are none. */
export function UserPreferencesContextProvider({ children }: { children: ReactNode }) {
  const visibility = useAccountAmountVisibility();
  const favourites = useFavouriteContacts();
  return <UserPreferencesContext value={{ ...visibility, ...favourites }}>{children}</UserPreferencesContext>;
}
