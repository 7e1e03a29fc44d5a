import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { ModalContext } from '../modals/ModalContext';

/**
 * Returns whether the page has been left. On phones, it can still be touched while the next page slides in: a second row
 * would then change what that page shows. What lies on a modal can always be pressed.
 */
export function useIsLeft(): () => boolean {
  const navigation = use(NavigationContext);
  const { isModal } = use(ModalContext);
  return () => !isModal && navigation?.isFocused() === false;
}
