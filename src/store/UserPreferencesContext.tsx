import { createContext, type ReactNode } from 'react';

import { noop } from '@/utils/noop';

import { useAccountAmountVisibility } from './useAccountAmountVisibility';
import { useFavouriteContacts } from './useFavouriteContacts';

type UserPreferences = ReturnType<typeof useAccountAmountVisibility> &
  ReturnType<typeof useFavouriteContacts>;

const nothing = async () => {};

/** The preferences stored on this phone: hidden amounts, favourite contacts. */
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

/** Mounted once at the app's root. The favourites are loaded later, by the screens that show them. */
export function UserPreferencesContextProvider({ children }: { children: ReactNode }) {
  const visibility = useAccountAmountVisibility();
  const favourites = useFavouriteContacts();
  return <UserPreferencesContext value={{ ...visibility, ...favourites }}>{children}</UserPreferencesContext>;
}
