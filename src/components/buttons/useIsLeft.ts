import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { ModalContext } from '../modals/ModalContext';

/**
 * Returns a function that tells whether the customer has left the page of a button. On phones, the page can still be
 * touched while the next one slides in: a tap on a second row of a list would then change what the next page shows.
 * Returns `false` for buttons in modals, which lie above all pages.
 */
export function useIsLeft(): () => boolean {
  const navigation = use(NavigationContext);
  const { isModal } = use(ModalContext);
  return () => !isModal && navigation?.isFocused() === false;
}
