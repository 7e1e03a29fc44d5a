import { createContext } from 'react';

import { noop } from '@/utils/noop';

import type { useAccountAmountVisibility } from './useAccountAmountVisibility';
import type { useFavouriteContacts } from './useFavouriteContacts';

type UserPreferences = ReturnType<typeof useAccountAmountVisibility> &
  ReturnType<typeof useFavouriteContacts>;

const nothing = async () => {};

/** What the person using this phone prefers: hidden amounts, favourite contacts. */
export const UserPreferencesContext = createContext<UserPreferences>({
  isVisible: true,
  toggleVisibility: nothing,
  favouriteContacts: [],
  errorFavouriteContacts: false,
  getFavouriteContacts: nothing,
  syncFavouriteContacts: nothing,
  setFavouriteContacts: noop,
  restoreFavouriteContacts: nothing,
});
